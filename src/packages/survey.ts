/** The package of surveys. It binds no root yet, so "SURVEY" keeps its fallback. */
export {};
