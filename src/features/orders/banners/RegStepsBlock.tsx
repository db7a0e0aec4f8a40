/** The steps that open a new shop. The header shows it while they are to be done. */
export function RegStepsBlock() {
  return null;
}
