/*
 * Lets the traveller choose a country on a path of its own below the form. CountryDropDown looks
 * at the current path and draws either the field or the list, so it has to be rendered on both
 * paths. Pressing the field navigates to the list; choosing there stores the country, tells the
 * parent and usually navigates back. The router state carries the country and any contact details
 * along.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocation, useNavigate } from 'react-router';
import { CountryField } from '#/components/CountryField';
import { CountryList } from '#/components/CountryList';
import { Header } from '#/components/Header';
import { navigation } from '#/platform/navigation';
import type { CountryInfo } from '#/types/country';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { safeArea } from '#/utils/safeArea';

type Props = {
  listData: readonly CountryInfo[];
  selectedCountryDetails?: Partial<CountryInfo>;
  onUpdateCountryCode?: (country: CountryInfo) => void;
  /** Stays on the list after reporting a choice. */
  skipNavigationOnUpdate?: boolean;
  /** The choice belongs to the dialog for one-time passwords. */
  optmodal?: boolean;
  /** The last part of the list's path; each picker of a form has its own. */
  selectionKey?: string;
  /**
   * Replaces the whole address of the list, so the current search is not appended to it. The list
   * still shows only if the path contains selectionKey.
   */
  urlForCountrySelection?: string;
  /** The title of the list's top bar; without one the list has no bar. */
  headerTitle?: string;
  showCountryName?: boolean;
  showCountryDialCode?: boolean;
  isEditProfile?: boolean;
  preserveContactDetails?: object;
  customStyles?: StyleProp<ViewStyle>;
};

/**
 * A dial code is all that is asked for; without one, the default country is used in place of the
 * partial details.
 */
const isWhole = (country?: Partial<CountryInfo>): country is CountryInfo => Boolean(country?.dial_code);

/**
 * Drops the last part of a path: '/profile/countrySelection' gives '/profile', and
 * '/countrySelection' gives an empty string, which becomes '/'.
 */
const parentOf = (path: string) => path.slice(0, path.lastIndexOf('/')) || '/';

type FaceProps = Props & { current: CountryInfo };

function CountryOpener({ current, selectionKey, preserveContactDetails, ...props }: FaceProps) {
  const { pathname, search, state } = useLocation();
  const navigate = useNavigate();

  const openList = () => {
    const contactDetails = preserveContactDetails && { contactDetails: preserveContactDetails };
    // A trailing slash is removed first, so '/profile/' leads to '/profile/countrySelection'
    // without a double slash.
    const listPath = `${pathname.replace(/\/$/, '')}/${selectionKey}${search}`;
    navigate(props.urlForCountrySelection ?? listPath, {
      state: { ...state, countryData: current, ...contactDetails },
    });
  };

  return (
    <CountryField
      country={current}
      onPress={openList}
      showCountryName={props.showCountryName}
      showCountryDialCode={props.showCountryDialCode}
      disabled={props.isEditProfile}
      style={props.customStyles}
      testID={`${selectionKey}-field`}
    />
  );
}

function CountryPage({ current, onChoose, ...props }: FaceProps & { onChoose: (country: CountryInfo) => void }) {
  const { pathname, search, state } = useLocation();
  const navigate = useNavigate();
  const formPath = parentOf(pathname);

  // The parent hears of the choice before any navigation. skipNavigationOnUpdate has an effect
  // only together with onUpdateCountryCode; without that callback the page is left regardless.
  const choose = (country: CountryInfo) => {
    onChoose(country);
    props.onUpdateCountryCode?.(country);
    if (props.onUpdateCountryCode && props.skipNavigationOnUpdate) return;
    const target = props.optmodal ? `${formPath.replace(/\/$/, '')}/otp-modal` : formPath;
    // Replaces the list in the history, so going back from the form does not reopen it. Spreading
    // the old state first keeps the contact details while countryData is overwritten.
    navigate(target + search, {
      replace: true,
      state: { ...state, countryData: country, isCountryEnable: props.optmodal },
    });
  };

  return (
    <View style={styles.page}>
      {safeArea.renderSafeAreaView()}
      {props.headerTitle && (
        <Header
          headerText={props.headerTitle}
          isBackButton
          backButton={{ cb: navigation.goBack, testID: 'select-country' }}
        />
      )}
      <CountryList countries={props.listData} current={current} onChoose={choose} />
    </View>
  );
}

/** A field that shows a country; on the path that it opens, the list to choose from. */
export function CountryDropDown({ selectionKey = 'countrySelection', ...props }: Props) {
  // The key is matched anywhere in the path, so the form's own path must not contain it.
  const { pathname } = useLocation();
  const [chosen, setChosen] = useState<CountryInfo>();
  const selected = isWhole(props.selectedCountryDetails) ? props.selectedCountryDetails : defaultCountryInfo;
  // Keeps the latest choice marked while the list stays open. The field is given selected instead,
  // so it follows the parent's country.
  const current = chosen ?? selected;

  return pathname.includes(selectionKey) ? (
    <CountryPage {...props} current={current} onChoose={setChosen} />
  ) : (
    <CountryOpener {...props} selectionKey={selectionKey} current={selected} />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
