import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { useAddons } from '#/features/Addons/AddonsContext';
import {
  type Change,
  chooseCategory,
  chooseSubCategory,
  enterContactNumber,
  IN_OWN_WORDS,
  wheelChairOf,
} from '#/features/Addons/model/rules/wheelchairChoice';
import { ContactCountry } from '#/features/Addons/WheelChair/ContactCountry';
import type { Place } from '#/types/addons';
import { readCode } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CPicker } from '../controls/CPicker';

const optionsOf = (title: string, codes: readonly { readonly code: string }[]) => [
  { label: title, value: '' },
  ...codes.map(({ code }) => ({ label: code, value: code })),
];

/** For reasons with categories: which one, and where the passenger can be reached about it. */
export function WheelChairDetails({ place, change }: { place: Place; change: Change }) {
  const held = wheelChairOf(useAddons(), place);
  const categories = held?.reason?.category ?? [];
  const category = categories.find(({ code }) => code === held?.category);
  const subCategories = category?.subCategory ?? [];
  const subCategory = subCategories.find(({ code }) => code === held?.subCategory);

  return (
    <View style={styles.details}>
      {categories.length > 0 && (
        <CPicker
          title="Category"
          selectedValue={category?.code ?? ''}
          optionValues={optionsOf('Select Category', categories)}
          onInputChange={(code) => change((addons, at) => chooseCategory(addons, at, code))}
        />
      )}
      {subCategories.length > 0 && (
        <CPicker
          title="Sub-Category"
          selectedValue={subCategory?.code ?? ''}
          optionValues={optionsOf('Select Sub-Category', subCategories)}
          onInputChange={(code) => change((addons, at) => chooseSubCategory(addons, at, code))}
        />
      )}
      {category?.code === IN_OWN_WORDS && (
        <>
          <ContactCountry place={place} change={change} />
          <CInput
            title="Contact Number"
            content={held?.number ?? ''}
            isTextInput
            keyboardType="phone-pad"
            read={readCode}
            onInputChange={(number) => change((addons, at) => enterContactNumber(addons, at, number))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ details: { gap: 12, paddingHorizontal: baseStyleGuide.defaultPadding } });
