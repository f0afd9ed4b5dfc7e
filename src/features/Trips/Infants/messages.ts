import { notice } from '#/utils/errorItem';

export const tooManyInfants = notice('cannot_add_more_than_four_infants', 'Cannot add more than 4 Infants', {
  title: 'Cannot Add Infant',
  duration: 7000,
});
export const detailsMissing = notice('infant_field_validation', 'Please provide all mandatory details', {
  title: 'Mandatory fields should not empty',
  duration: 7000,
});
