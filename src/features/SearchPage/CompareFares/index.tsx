import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Header } from '#/components/Header';
import { LinkText } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { TickIcon } from '#/icons';
import type { ComparedService } from '#/types/config';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { SORTING_OPTIONS__PRICE_WEB } from '../model/fareFamilies';
import { getFareList } from '../model/rules/hiddenFareFamilies';

type Family = (typeof SORTING_OPTIONS__PRICE_WEB)[number];

function Legend({ families }: { families: readonly Family[] }) {
  return (
    <View style={styles.legend}>
      <Centred style={styles.families}>
        {families.map(({ name, text, colour }) => (
          <View key={name} style={styles.family}>
            <View style={[styles.square, { backgroundColor: colour }]} />
            <Text style={styles.familyName}>{text}</Text>
          </View>
        ))}
      </Centred>
    </View>
  );
}

type ServiceProps = { service: ComparedService; families: readonly Family[] };

function Service({ service, families }: ServiceProps) {
  const { title, subTitle, link, linkUrl, linkText, tick } = service;
  const cells = tick.flatMap(({ fareType, show }) => {
    const family = families.find(({ name }) => name === fareType);
    return family ? [{ ...family, show }] : [];
  });
  const included = cells.filter(({ show }) => show).map(({ text }) => text);
  return (
    <View style={styles.service}>
      <View style={styles.half}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>
          {subTitle && link ? (
            <LinkText external to={link} style={styles.link}>
              {subTitle}
            </LinkText>
          ) : (
            subTitle
          )}
          {linkUrl ? (
            <LinkText external to={linkUrl} style={styles.link}>
              {` ${linkText} `}
            </LinkText>
          ) : null}
        </Text>
      </View>
      <View
        role="img"
        aria-label={`Included in ${included.join(', ') || 'no fare'}`}
        style={[styles.half, styles.cells]}
      >
        {cells.map(({ name, colour, show }) => (
          <View key={name} style={[styles.square, show && { backgroundColor: colour }]}>
            {show && <TickIcon width={10} height={8} fill={baseStyleGuide.white} />}
          </View>
        ))}
      </View>
    </View>
  );
}

/** Which fare includes which service, for the fares that the search can be booked with. */
export default function CompareFares() {
  const { search, hideCompareFares } = useFlightResults();
  const { comparisonSearchFares = [], agentRolesMeta } = useContext(MetaInfoContext);
  const { disableHandBaggageFare } = useContext(FeatureConfigContext);
  const hidden = getFareList({ agentRolesMeta }, search.specialCategory);
  const families = SORTING_OPTIONS__PRICE_WEB.filter(
    ({ name }) => !hidden.includes(name) && !(disableHandBaggageFare && name === 'handbaggage'),
  );
  return (
    <>
      <Header headerText="Fare Comparison" isBackButton backButton={{ cb: hideCompareFares }} />
      <Legend families={families} />
      <PageContent>
        {comparisonSearchFares.map((service) => (
          <Service key={service.title} service={service} families={families} />
        ))}
        <Text style={styles.footnote}>* Alcoholic beverages are only available on select international flights.</Text>
      </PageContent>
    </>
  );
}

const { altoApproxColor, defaultPadding, doveGrayApproxColor, regularFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  legend: { borderBottomWidth: 1, borderBottomColor: altoApproxColor },
  families: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, padding: defaultPadding },
  family: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  familyName: { flexShrink: 1, fontSize: regularFontSize },
  square: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 2 },
  service: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: defaultPadding,
    borderBottomWidth: 1,
    borderBottomColor: altoApproxColor,
  },
  half: { flex: 1 },
  title: { fontSize: baseStyleGuide.primaryBtnFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { color: doveGrayApproxColor, fontSize: smallFontSize },
  link: { color: baseStyleGuide.primaryColor },
  cells: { flexDirection: 'row', justifyContent: 'space-between', paddingLeft: 12 },
  footnote: { padding: defaultPadding, color: doveGrayApproxColor, fontSize: smallFontSize },
});
