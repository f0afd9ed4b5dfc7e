/** What the pages of the travellers send. Days are texts of their midnight in UTC. */
import type { ContactAddress, PersonName } from './booking';
import type { CountryInfo } from './country';

export interface PrimaryContactRequest {
  readonly emailAddress: string;
  readonly phoneNumbers: readonly {
    readonly type: string;
    readonly number: string;
    readonly mobileNumberWithoutCC: string;
    readonly countryDetails: CountryInfo;
  }[];
  readonly name: PersonName;
  readonly address: ContactAddress & { readonly lineThree?: string };
  readonly cultureCode: string;
  readonly distributionOption: string;
  readonly customerNumber?: string;
  readonly country: string;
  readonly tripDetailsFlow: boolean;
  readonly sourceOrganization: string;
  readonly companyName: string;
}

export interface PassengerUpdate {
  readonly passengerKey: string;
  readonly waiveNameChangeFees: boolean;
  readonly data: {
    readonly name: PersonName;
    readonly info: { readonly gender: string; readonly dateOfBirth?: string };
  };
}
