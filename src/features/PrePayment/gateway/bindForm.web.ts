import { loadCardForm } from '#/api/payments';

export type CardField = 'card_number' | 'name_on_card' | 'card_exp_month' | 'card_exp_year' | 'security_code';

export interface FieldTexts {
  /** Names the field to screen readers. */
  readonly title: string;
  readonly placeholder: string;
}

/** What the gateway tells of a field whenever it changes; what was typed there stays with the gateway. */
export interface CardFieldEvent {
  readonly target_element: CardField;
  /** "onready" when the field has just appeared. */
  readonly type: string;
  readonly valid: boolean;
  readonly empty: boolean;
  readonly expiry_valid: boolean;
  readonly bank?: string;
  readonly card_brand?: string;
  readonly card_type?: string;
  readonly card_isin?: string;
}

interface Options {
  readonly payment_form: string;
  readonly success_handler: () => void;
  readonly error_handler: () => void;
  readonly card_encoding_key?: string;
  readonly card_encoding_version?: string;
  readonly iframe_elements?: Partial<
    Record<CardField, { readonly container: string; readonly attributes: FieldTexts }>
  >;
  readonly iframe_element_callback?: (event: CardFieldEvent) => void;
  readonly auto_tab_enabled?: boolean;
  readonly auto_tab_from_card_number?: CardField;
  readonly styles?: Readonly<Record<string, object>>;
}

/** A form of the page that belongs to the gateway now. */
export interface BoundForm {
  tokenize(handlers: { success_handler: () => void; error_handler: () => void }): void;
  submit_form(): void;
}

declare global {
  /** Brought by the gateway's script. */
  var Juspay: { readonly Setup: (options: Options) => BoundForm } | undefined;
}

/** Gives a form of the page to the gateway, which draws its fields and takes them to the bank. */
export async function bindForm(options: Options): Promise<BoundForm> {
  await loadCardForm();
  if (!globalThis.Juspay) throw new Error("The gateway's script brought no card form");
  return globalThis.Juspay.Setup(options);
}
