type Text = string | null | undefined;

export interface Name {
  readonly title?: Text;
  readonly first?: Text;
  readonly last?: Text;
}

type NameField = 'first' | 'last';
type NameMessages = { [field in 'title' | NameField]?: string };

export const LONGEST_NAME = 32;
const NAME_LETTERS =
  /^[ ',\-.A-Za-z\u00C0-\u00CF\u00D1-\u00D6\u00D8-\u00DD\u00DF-\u00E5\u00E7-\u00F6\u00F8-\u00FD\u00FF\u0104-\u0107\u010C\u010D\u0116-\u0119\u012E\u012F\u0141-\u0144\u0152\u0160\u0161\u016A\u016B\u0172\u0173\u0178-\u017E\u2202]+$/;

const isNameValid = (name: Text) => NAME_LETTERS.test(name ?? '');
const isPlainName = (name: Text) => /^[a-z ]*[a-z][a-z ]*$/i.test(name ?? '');

export function checkName(name: Name, isWrong: (field: NameField) => boolean, complaint: string): NameMessages {
  const messages: NameMessages = name.title ? {} : { title: 'Select a title' };
  for (const field of ['first', 'last'] as const) {
    if (isWrong(field)) messages[field] = `${complaint} ${field} name`;
    if ((name[field] ?? '').trim().length > LONGEST_NAME) {
      messages[field] = `Maximum length of ${field} name is ${LONGEST_NAME} characters`;
    }
  }
  return messages;
}

/** The checks of names; the `validate...` ones give a message for each field that fails. */
export const nameValidations = {
  isNameValid,

  /** Judges only the fields that the record has. */
  validateNameObject: (name: Name) =>
    checkName(name, (field) => field in name && !isPlainName(name[field]), 'Enter valid'),

  /** For a booking held without names, whose placeholders begin with "TBA". */
  validateNameObjectHWFS: (name: Name) =>
    checkName(name, (field) => !isPlainName(name[field]) || /^tba/i.test(name[field] ?? ''), 'Enter valid'),
};
