/** The package of articles and stories. It binds no root yet, so "USER" keeps its fallback. */
export {};
