/** What stands below a field: what it still lacks, or what is wrong. */
export interface FieldMessage {
  readonly text: string;
  readonly isError: boolean;
}

export const ask = (text: string): FieldMessage => ({ text, isError: false });
export const refuse = (text: string): FieldMessage => ({ text, isError: true });

/** After Pay was pressed, what is missing counts as wrong. */
export const insist = (message?: FieldMessage) => message && refuse(message.text);
