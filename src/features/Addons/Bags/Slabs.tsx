import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { SsrOffer } from '#/types/addons';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleSheet } from '#/utils/styleGuide';
import type { BagOption } from '../model/rules/bags';
import { BagChoices, type BagChoicesProps } from './BagChoices';
import { ExcessBaggageTnCn } from './ExcessBaggageTnCn';

const isForConnections = ({ offer }: BagOption) => offer.ssrCode.startsWith('IB');

/** Weight by the slab. What holds for international connections is told before such a slab is chosen. */
export function Slabs({ options, onTap, currencyCode }: Omit<BagChoicesProps, 'columns'>) {
  const { disableInternationalExcessBaggage } = useContext(FeatureConfigContext);
  const [waiting, setWaiting] = useState<SsrOffer>();
  const slabs = options.filter((option) => !isForConnections(option));
  const forConnections = disableInternationalExcessBaggage ? [] : options.filter(isForConnections);

  const tapForConnections = (offer: SsrOffer) => {
    const isSelected = options.some((option) => option.offer === offer && option.isSelected);
    if (isSelected) onTap(offer);
    else setWaiting(offer);
  };

  return (
    <View style={styles.lists}>
      {(slabs.length > 0 || forConnections.length === 0) && (
        <BagChoices options={slabs} columns={3} currencyCode={currencyCode} onTap={onTap} />
      )}
      {forConnections.length > 0 && (
        <>
          <Text role="heading" aria-level={2} style={baseStyleSheet.regularBlackSemiBoldFonts}>
            For international connections
          </Text>
          <BagChoices options={forConnections} columns={3} currencyCode={currencyCode} onTap={tapForConnections} />
        </>
      )}
      {waiting && (
        <ExcessBaggageTnCn
          setInternationInformationClose={() => {
            setWaiting(undefined);
            onTap(waiting);
          }}
          onBack={() => setWaiting(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ lists: { gap: 16 } });
