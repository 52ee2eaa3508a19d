/** What the profile and the sign-in's form of personal details share. */

export const SexKey = { MAN: 0, WOMAN: 1, SECRECY: 3 } as const;
export type SexKey = (typeof SexKey)[keyof typeof SexKey];

export const Sex: Record<number, string> = {
  [SexKey.MAN]: "男",
  [SexKey.WOMAN]: "女",
  [SexKey.SECRECY]: "保密",
};

export const SEXES = Object.entries(Sex).map(([id, name]) => ({ id: Number(id), name }));
