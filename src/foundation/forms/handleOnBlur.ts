/** A blur handler that marks the field as touched, so that its validation message shows. */
export const handleOnBlur =
  <Name extends string>(setFieldTouched: (name: Name, isTouched: boolean) => unknown, name: Name) =>
  (): void => {
    setFieldTouched(name, true);
  };
