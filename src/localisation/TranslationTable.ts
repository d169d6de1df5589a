/** The texts of one language by text key. A key that a language lacks is shown in English. */
export type TranslationTable = Readonly<Record<string, string>>;
