/** Gives every style that has the property a new value for it. */
export const changeStyle = <T extends Record<string, object>>(
  styles: T,
  property: string,
  value: unknown,
): T =>
  Object.fromEntries(
    Object.entries(styles).map(([name, style]) => [
      name,
      property in style ? { ...style, [property]: value } : { ...style },
    ]),
  ) as T;
