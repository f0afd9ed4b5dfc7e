/*
 * Draws one meal with its picture, name, price and the control that adds or removes it. The
 * control depends on isIncluded: a meal from a bundle gets a simple toggle, others get a counter
 * with more and less buttons. Both report through onTap, and the row keeps no count of its own, so
 * what it shows changes when the parent passes a new entry.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { NoMeals } from '#/icons';
import type { SsrOffer } from '#/types/addons';
import { MetaInfoContext } from '#/utils/appContexts';
import { convertDecimal, currencySymbol } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isDrink } from '../model/rules/meals/drinks';
import type { MealEntry } from '../model/rules/meals/mealMenu';
import type { MealStep } from '../model/rules/meals/mealTap';
import { SSRAddButton, SSRAddButtonHotMeals } from '../SSRAddButton';

/**
 * The step is left out for a meal from a bundle, where a tap toggles it, and is 'more' or 'less'
 * for a counted one.
 */
export type MealHandler = (offer: SsrOffer, step?: MealStep) => void;

type Props = {
  meal: MealEntry;
  /** The meal comes with a bundle: it is taken or not. */
  isIncluded: boolean;
  /** Another one takes its place. */
  isOnlyOne: boolean;
  /**
   * Needed for both the symbol and the conversion in mealPrice.
   */
  currencyCode: string;
  onTap: MealHandler;
};

/**
 * Puts '--' where convertDecimal gives null or undefined. Because this is ?? and not ||, a
 * converted price of 0 would still be shown as a price.
 */
const mealPrice = (currencyCode: string, price: number | undefined) =>
  `${currencySymbol(currencyCode)} ${convertDecimal(currencyCode, price) ?? '--'}`;

/**
 * Takes the whole entry as its props, which is why the row spreads meal into it.
 */
function Picture({ picture }: MealEntry) {
  const { assetsBaseUrl } = useContext(MetaInfoContext);
  // Without a picture there is no address to build, so the icon takes its place.
  if (!picture) return <NoMeals width={50} height={50} />;
  return <Image source={{ uri: `${assetsBaseUrl}/${picture}` }} style={styles.picture} />;
}

export function MealRow({ meal, isIncluded, isOnlyOne, currencyCode, onTap }: Props) {
  const { count, description, isFull, isLocked, isWithoutBeverage, offer, price, shortName } = meal;
  const testID = `meal-${offer.ssrCode}`;

  // The counter's maximum is 1 when isOnlyOne is set, whatever the offer allows; otherwise it is
  // limitPerPassenger. An offer with a limit of 3 can thus be raised to 3 on an ordinary journey
  // but to 1 where one meal replaces another. A locked meal disables whichever control is shown.
  return (
    <View role="group" aria-label={shortName} style={styles.row}>
      <Picture {...meal} />
      <View style={styles.texts}>
        <Text style={styles.name}>{isWithoutBeverage ? `${shortName} (Beverage not included)` : shortName}</Text>
        {isDrink(offer) && <Text style={styles.description}>{description}</Text>}
        <Text style={styles.price}>{mealPrice(currencyCode, price)}</Text>
      </View>
      {isIncluded ? (
        <SSRAddButton active={count > 0} disabled={isLocked} onToggle={() => onTap(offer)} testID={testID} />
      ) : (
        <SSRAddButtonHotMeals
          count={count}
          incrementMax={isOnlyOne ? 1 : offer.limitPerPassenger}
          itemPrice={price}
          disabled={isLocked}
          totalMealsCount={isFull}
          onIncrement={() => onTap(offer, 'more')}
          onDecrement={() => onTap(offer, 'less')}
          testID={testID}
        />
      )}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, regularFontSize, smallFontSize } = baseStyleGuide;

/**
 * A row with the 50-high icon needs 50 + 2 × 8 + 1 = 67, so minHeight lifts it to 76, close to the
 * 77 of a row with a 60-high picture.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  picture: { width: 85, height: 60 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: regularFontSize },
  description: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  price: { fontSize: smallFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
