export interface AddonsState {
  readonly insuranceTermsAndConditions: boolean;
}
