/** The package of promotions. It binds no root yet, so "PROMO" keeps its fallback. */
export {};
