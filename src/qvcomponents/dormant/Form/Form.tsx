import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { isEqual } from '@/foundation/utils/isEqual';
import { type FieldsOptions, FormField, FormLabelPosition } from './FormField';
import { type FieldsTypes, type FormValue, isValid, toValueRecord } from './fieldTypes';
import { type FieldsStyleConfig, makeFormStylesheet } from './formStylesheet';

export interface FormHandle {
  /** The value record; or nothing, in which case the invalid fields show their error texts. */
  getValue(): FormValue | undefined;
  getComponent(name: string): TextInput | undefined;
}

export interface FormProps {
  ref?: Ref<FormHandle>;
  fieldsTypes: FieldsTypes;
  fieldsOptions?: FieldsOptions;
  fieldsStyleConfig?: FieldsStyleConfig;
  labelPosition?: FormLabelPosition;
  /** Fills the fields at first, and again whenever its content changes. */
  value?: FormValue;
  style?: StyleProp<ViewStyle>;
}

/** Draws and checks the fields of a description. The submit control is its owner's. */
export function Form({ ref, fieldsTypes, fieldsStyleConfig, value, ...props }: FormProps) {
  const inputs = useRef<Record<string, TextInput | null>>({});
  const stylesheet = useMemo(() => makeFormStylesheet(fieldsStyleConfig), [fieldsStyleConfig]);
  const [showsErrors, setShowsErrors] = useState(false);
  const [entries, setEntries] = useState(value ?? {});
  const [givenValue, setGivenValue] = useState(value);
  if (!isEqual(value, givenValue)) {
    setGivenValue(value);
    // An owner that hands back what was submitted must not turn an entered "025.50" into "25.5".
    if (!isEqual(value, toValueRecord(fieldsTypes, entries))) setEntries(value ?? {});
  }

  const fields = Object.entries(fieldsTypes);
  const getComponent = (name: string) => inputs.current[name] ?? undefined;

  useImperativeHandle(ref, () => ({
    getComponent,
    getValue() {
      const isComplete = fields.every(([name, type]) => isValid(type, name, entries));
      setShowsErrors(!isComplete);
      return isComplete ? toValueRecord(fieldsTypes, entries) : undefined;
    },
  }));

  return (
    <View style={props.style}>
      {fields.map(([name, type]) => (
        <FormField
          key={name}
          name={name}
          type={type}
          options={props.fieldsOptions?.[name]}
          entry={entries[name]}
          hasError={showsErrors && !isValid(type, name, entries)}
          stylesheet={stylesheet}
          labelPosition={props.labelPosition ?? FormLabelPosition.Above}
          inputRef={(input) => {
            inputs.current[name] = input;
          }}
          // Autofill changes several fields before the next drawing.
          onChange={(entry) => setEntries((latest) => ({ ...latest, [name]: entry }))}
          focusField={(next) => getComponent(next)?.focus()}
        />
      ))}
    </View>
  );
}
