/** The package of insurance. It binds no root yet, so "INSURANCE" keeps its fallback. */
export {};
