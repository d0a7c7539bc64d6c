import { useMutation, useQuery } from '@tanstack/react-query';
import { omitBy } from 'es-toolkit/object/omitBy';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { type AddressParts, readAddressLine, splitStreet } from '@/commerce/address/autofill';
import { experian } from '@/commerce/address/experian';
import type { AddressSuggestion, LookedUpAddress } from '@/commerce/address/types';
import type { FormTextInputProps, SetFormField } from '@/components/FormTextInput/types';
import { useKept } from '@/foundation/hooks/useKept';
import { isTypedOn } from '@/foundation/requests/whileTyping';
import { ADDRESS_LINE_LENGTH } from '@/foundation/validation/regexSchemaPresets';
import { keyboard } from '@/platform/keyboard/keyboard';
import { AutocompleteInput } from './AutocompleteInput';

const LIST_CLOSING_TIME = 300;

const toFields = ({ street, ...others }: Partial<AddressParts>) => ({
  address1: street,
  ...others,
});

/** The addresses that match the text. What was found last stands in until others are, also when a search has failed. */
function useAddressSuggestions(typed: string): AddressSuggestion[] {
  const text = useDeferredValue(typed);
  const { data } = useQuery({
    queryKey: ['addressSuggestions', text],
    queryFn: async () => ({ text, suggestions: await experian.search(text) }),
    enabled: text !== '',
  });
  const latest = useKept(data);
  return latest && isTypedOn(text, latest.text) ? latest.suggestions : [];
}

export interface AddressInputProps extends FormTextInputProps {
  value: string;
  formFieldName: string;
  secondLine?: string;
  /** Also gets `address2`, `city`, `stateCode` and `postalCode` when a whole address arrives. */
  setFormField: SetFormField;
  handleSubmitEditingTextInput?: (fieldName: string) => void;
}

/** The street field of an address form. A suggestion or the system's autofill fills the fields after it too. */
export function AddressInput({
  handleSubmitEditingTextInput,
  setFormField,
  secondLine,
  ...field
}: AddressInputProps) {
  const { value, formFieldName } = field;
  const [isListClosed, setListClosed] = useState(false);
  const found = useAddressSuggestions(value);
  const suggestions = value && !isListClosed ? found : [];
  // Only the latest pick counts.
  const pick = useMutation({ mutationFn: experian.format });
  const [isActive, setActive] = useState(false);
  const moveOnTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(moveOnTimer.current), []);

  const fillForm = (address: Partial<LookedUpAddress>) => {
    for (const [name, text] of Object.entries(address)) setFormField(name, text);
  };

  const leave = () => {
    setListClosed(true);
    setActive(false);
    keyboard.dismiss();
  };

  const handleChange = (_name: string, text: string) => {
    // Typing on overtakes a pick whose address is still on its way.
    pick.reset();
    setListClosed(false);
    setFormField(formFieldName, text);
  };

  const handleWholeText = (name: string, text: string) => {
    const line = splitStreet(text);
    const hasRoom = !secondLine || secondLine === line.address2;
    const isDivided = text.length > ADDRESS_LINE_LENGTH && line.address2 && hasRoom;
    const parts = readAddressLine(text) ?? (isDivided ? line : undefined);
    if (!parts) return handleChange(name, text);
    pick.reset();
    fillForm(toFields(parts));
    leave();
  };

  const handlePick = ({ globalAddressKey, text }: AddressSuggestion) => {
    // The shopper may save before the lookup has answered.
    const line = readAddressLine(text);
    // The lookup has its own way to divide a second line from the first.
    const written = line?.postalCode && !line.address2 ? toFields(line) : undefined;
    if (written) {
      fillForm(written);
      leave();
    }
    pick.mutate(globalAddressKey, {
      onSuccess(address) {
        // What the line has filled in already may have been corrected since.
        fillForm(omitBy(address, (part, name) => part === written?.[name]));
        if (!written) leave();
      },
    });
  };

  const handleReturn = () => {
    const moveOn = () => handleSubmitEditingTextInput?.(formFieldName);
    if (suggestions.length === 0) return moveOn();
    setListClosed(true);
    moveOnTimer.current = setTimeout(moveOn, LIST_CLOSING_TIME);
  };

  return (
    <AutocompleteInput
      {...field}
      kind="street"
      data={suggestions}
      active={isActive}
      setFormField={handleChange}
      setWholeText={handleWholeText}
      onPick={handlePick}
      onSubmitEditing={handleReturn}
      onFocus={() => {
        setActive(true);
        setListClosed(false);
        field.onFocus?.();
      }}
      onBlur={() => {
        field.onBlur?.();
        setActive(false);
      }}
    />
  );
}
