import type { ClaimedPnrRecord, ClaimResult, LoyaltyTransaction } from '#/types/club';
import type { ClubInfo, ClubVoucher, UserInfo, UserPhoneNumber } from '#/types/user';
import { NAME } from './flights';
import { needed, or, readableOf, record } from './reading';

const readVouchers = readableOf(
  record<ClubVoucher>({ VoucherNumber: needed, VoucherBasisCode: '', Amount: needed, ExpiryDate: '', Status: '' }),
);

/** Who isn't in the club may have an empty record of it. */
const readClub = record<ClubInfo>({ clubUserInfo: or(undefined, record({ Vouchers: readVouchers })) });

export const readUserAnswer = record<{ readonly data: UserInfo }>({
  data: {
    name: or(undefined, record(NAME)),
    phoneNumbers: or(undefined, readableOf(record<UserPhoneNumber>({ number: needed }))),
    clubInfo: (received) => {
      const club = readClub(received);
      return Object.keys(club).length > 0 ? club : undefined;
    },
  },
});

export const readTransactions = readableOf(
  record<LoyaltyTransaction>({
    TransactionID: needed,
    TransactionDate: needed,
    TransactionTypeITC: '',
    LoyaltyPoints: needed,
    PNR: '',
    Remarks: '',
  }),
);

export const readClaims = record<{ readonly data: readonly ClaimedPnrRecord[] }>({
  data: readableOf(
    record<ClaimedPnrRecord>({ TransactionID: needed, CreatedDate: needed, Origin: '', PNR: '', LoyaltyStatus: '' }),
  ),
});

export const readClaimResults = record<{ readonly codeArr: readonly ClaimResult[] }>({ codeArr: [] });
