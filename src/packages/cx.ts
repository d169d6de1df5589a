/** The package of customer service. It binds no root yet, so "CX" keeps its fallback. */
export {};
