/** The business form of a self-employed person in Russia. */
export const SELF_EMPLOYED = '6';
