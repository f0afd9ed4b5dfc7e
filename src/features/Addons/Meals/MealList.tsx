/*
 * Shows the meals one passenger can have at one place, grouped in sections and narrowed by the
 * filters. mealMenu builds the full menu from the addons and settings, and filterMenu derives from
 * it the visible sections and the categories with their counts. The two results answer different
 * questions: an empty menu means there is nothing to offer, while empty sections mean the filters
 * match nothing. Taps aren't handled here but go from the rows to the parent.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { MealsMetaInfoContext, MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import type { MealPlace } from '../model/rules/meals/heldMeals';
import { mealHeading } from '../model/rules/meals/mealHeading';
import { areMealsKnown, filterMenu, mealMenu } from '../model/rules/meals/mealMenu';
import { MealFilters } from './MealFilters';
import { type MealHandler, MealRow } from './MealRow';

/** They show as soon as the airline's settings are there. */
const NOT_LOADED = 'The meals could not be loaded yet. They will show here in a moment.';

/**
 * The parent owns isVeg, so it outlives this component, which is mounted anew for another place.
 */
type Props = {
  place: MealPlace;
  isVeg: boolean;
  onVegToggle: (isVeg: boolean) => void;
  onMealTap: MealHandler;
};

/** What one passenger can choose from. */
export function MealList({ place, isVeg, onVegToggle, onMealTap }: Props) {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const metaInfo = useContext(MetaInfoContext);
  // Calling useContext inside the object literal is fine because it runs on each render, in the
  // same order as the other hooks.
  const settings = { metaInfo, mealsmetaInfo: useContext(MealsMetaInfoContext) };
  // Starts at 0 and is local, so moving to another passenger or leg, which gives the list a new
  // key, resets the category.
  const [categoryId, setCategoryId] = useState(0);

  const menu = mealMenu(addons, addonsFlow, place, settings);
  const { sections, categories } = filterMenu(menu, { isVeg, categoryId });
  const { title, subTitle, closed } = mealHeading(addons, place, metaInfo);
  const { currencyCode } = addons.currentBooking;
  // Checks the unfiltered menu, so the subtitle doesn't come and go as filters change. A price has
  // to be exactly 0; an undefined one doesn't count as free.
  const isAnyFree = menu.some(({ meals }) => meals.some(({ price }) => price === 0));

  // An empty menu has two explanations, and areMealsKnown tells them apart: settings still missing
  // gives NOT_LOADED, otherwise the closed text from mealHeading is shown. The filters appear
  // whenever the menu has entries, even if no section is left, so that the user can undo the
  // choice that emptied the list. A place without a legKey makes its rows a plain take-or-leave
  // choice.
  return (
    <View style={styles.list}>
      <Text style={styles.title}>{title}</Text>
      {subTitle && isAnyFree && <Text style={styles.subTitle}>{subTitle}</Text>}
      {menu.length === 0 ? (
        <Text style={styles.message}>{areMealsKnown(settings) ? closed : NOT_LOADED}</Text>
      ) : (
        <MealFilters
          isVeg={isVeg}
          onVegToggle={onVegToggle}
          categories={categories}
          categoryId={categoryId}
          onCategorySelected={setCategoryId}
        />
      )}
      {menu.length > 0 && sections.length === 0 && <Text style={styles.message}>No meal matches your choice.</Text>}
      {sections.map((section) => (
        <View key={section.title} role="group" aria-label={section.title}>
          <Text
            role="heading"
            aria-level={2}
            style={styles.section}
          >{`${section.title} (${section.meals.length})`}</Text>
          {section.meals.map((meal) => (
            <MealRow
              key={meal.offer.ssrCode}
              meal={meal}
              isIncluded={!place.legKey}
              isOnlyOne={addons.businessClassFareJourneys.includes(place.journeyKey)}
              currencyCode={currencyCode}
              onTap={onMealTap}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Taken off the style guide and called on its own, so the function must not depend on this.
 */
const { baseDarkTextColorWithOpacity } = baseStyleGuide;

const styles = StyleSheet.create({
  list: { paddingVertical: 12, backgroundColor: baseStyleGuide.white },
  title: { paddingHorizontal: 16, fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  subTitle: {
    marginTop: 4,
    paddingHorizontal: 16,
    fontSize: baseStyleGuide.smallFontSize,
    color: baseDarkTextColorWithOpacity(0.6),
  },
  message: { padding: 32, textAlign: 'center', color: baseStyleGuide.doveGrayApproxColor },
  section: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 4,
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseDarkTextColorWithOpacity(0.6),
  },
});
