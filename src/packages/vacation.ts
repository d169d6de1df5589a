/** The package of vacation. It binds no root yet, so "VACATION" keeps its fallback. */
export {};
