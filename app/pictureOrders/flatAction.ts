/** An action whose fields stand beside its type, not in a payload. */
export const flatAction = <Type extends string, Arguments extends unknown[], Fields extends object>(
  type: Type,
  fields: (...given: Arguments) => Fields,
) => Object.assign((...given: Arguments) => ({ ...fields(...given), type }), { type });
