/*
 * Asks the follow-up questions to a wheelchair reason: category, sub-category and, for one
 * category, a country and phone number. Each answer narrows what is drawn next. The component
 * holds no state: it reads the choice for `place` from the add-ons context and hands `change` an
 * updater built from the wheelchair rules.
 */
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { CountryField } from '#/components/CountryField';
import { useAddons } from '#/features/Addons/AddonsContext';
import {
  type Change,
  chooseCategory,
  chooseSubCategory,
  contactCountryOf,
  enterContactNumber,
  IN_OWN_WORDS,
  wheelChairOf,
} from '#/features/Addons/model/rules/wheelchairChoice';
import { openCountryList } from '#/shared/CountryChoice';
import type { Place } from '#/types/addons';
import { readCode } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CPicker } from '../controls/CPicker';

/**
 * The first row has the empty value, which the pickers also fall back to while nothing is chosen.
 * A code serves as both label and value.
 */
const optionsOf = (title: string, codes: readonly { readonly code: string }[]) => [
  { label: title, value: '' },
  ...codes.map(({ code }) => ({ label: code, value: code })),
];

/** For reasons with categories: which one, and where the passenger can be reached about it. Stands in a `CountryChoice`. */
export function WheelChairDetails({ place, change }: { place: Place; change: Change }) {
  const addons = useAddons();
  // With nothing held or a reason without categories, the lists are empty and no question is
  // drawn.
  const held = wheelChairOf(addons, place);
  const categories = held?.reason?.category ?? [];
  // The held code is looked up in the reason's own list. A code that isn't in it leaves `category`
  // undefined, so its picker shows the title row and no sub-categories follow.
  const category = categories.find(({ code }) => code === held?.category);
  const subCategories = category?.subCategory ?? [];
  const subCategory = subCategories.find(({ code }) => code === held?.subCategory);

  // The updaters work on the `addons` and `at` they are given, which shadow the values of this
  // render.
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
          <CountryField country={contactCountryOf(addons, place)} onPress={() => openCountryList()} />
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
