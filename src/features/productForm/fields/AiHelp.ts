/** A description that is written for the user; `useAiDescription` gives it to the description's block. */
export interface AiHelp {
  /** The shop may have texts written, and the form has a field that says what the product consists of. */
  isOffered: boolean;
  /** Texts that are still free. */
  countLeft: number;
  /** A text is being written: the field can't be typed in. */
  isLoading: boolean;
  /** Resolves with the new text, or with nothing: then the typed one stays. */
  ask: () => Promise<string | undefined>;
}
