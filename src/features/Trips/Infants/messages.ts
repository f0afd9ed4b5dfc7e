import { ErrorItem } from '#/utils/errorItem';

const refuse = (id: string, title: string, description: string) =>
  new ErrorItem({ id, status: 400, title, description, action: 'DISMISS', duration: 7000 });

export const tooManyInfants = refuse(
  'cannot_add_more_than_four_infants',
  'Cannot Add Infant',
  'Cannot add more than 4 Infants',
);
export const detailsMissing = refuse(
  'infant_field_validation',
  'Mandatory fields should not empty',
  'Please provide all mandatory details',
);
