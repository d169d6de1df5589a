/** The review of an insurance before it is issued, inside the host’s booking page. It is still to come, and draws nothing. */
export const ZNKInsurancePreIssuance = () => null;
