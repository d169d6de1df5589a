/** The package of universal pages. It binds no root yet, so "UNIVERSAL_PAGE" keeps its fallback. */
export {};
