/*
 * Shows the desktop controls in samples, most of them in several variants next to each other. A
 * component usually keeps one piece of state and gives it to its variants, so that a single click
 * shows how they compare. The samples pass nothing to one another, and their order on the page is
 * free. Fixed lists, styles and icons sit outside the components, as they don't change between
 * renders.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HomeDropdownIcon, UserLineIcon } from '#/icons';
import type { CountryInfo } from '#/types/country';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from '../controls';
import * as Controls from '../desktopControls';
import { Sample, Samples } from '../Sample';

const { Checkbox, CTA, Dropdown, DropdownContent, DropdownLabel, Heading, TextField, TextInputWithLabel } = Controls;

/**
 * The const assertion keeps values such as 'wrap' literal, as the style types require. Where it is
 * combined in an array, a later style wins: Radios replaces the centred alignment that way.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

function Buttons() {
  const [presses, setPresses] = useState(0);
  // Spread into each button, the disabled one included, so the count in the title shows which
  // presses come through.
  const press = { onClickHandler: () => setPresses(presses + 1) };
  return (
    <Sample title={`Buttons, pressed ${presses} times`}>
      <View style={row}>
        <CTA {...press} label="Default" />
        <CTA {...press} label="Primary" primary />
        <CTA {...press} label="Secondary" secondary />
        <CTA {...press} label="Tertiary" tertiary />
        <CTA {...press} label="Quaternary" quaternary />
        <CTA {...press} label="Quinary" quinary />
        <CTA {...press} label="Senary" senary />
        <CTA {...press} label="Transparent" transparent />
        <CTA {...press} label="Disabled" primary disabled />
        <CTA {...press} label="With an icon" icon={<UserLineIcon width={16} height={16} fill="#fff" />} />
      </View>
    </Sample>
  );
}

/**
 * The level is chosen by a boolean prop such as h1 or h4, and the TarlaClub heading goes without
 * one. The light variant sits on a dark ground because its text would be hard to see on white.
 */
function Headings() {
  return (
    <Sample title="Headings">
      <View style={{ gap: 8 }}>
        <Heading label="Your trip" h1 />
        <Heading label="Web Check-In" description="Choose who travels" h2 />
        <Heading label="Offers" h3 />
        <Heading label="Price Summary" description="All taxes included" isContainer h2 />
        <Heading label="TarlaClub" description="Earn points" color />
        <View style={{ padding: 8, backgroundColor: baseStyleGuide.darkGrey }}>
          <Heading label="On a dark ground" description="In white" h4 light />
        </View>
      </View>
    </Sample>
  );
}

/**
 * The id is what gets stored and compared, the label is what the tab shows. Choosing "taxi rides"
 * therefore makes the card read "A card with taxi".
 */
const tabs = [
  { id: 'flights', label: 'flights' },
  { id: 'hotels', label: 'hotels' },
  { id: 'taxi', label: 'taxi rides' },
];

function CardsAndTabs() {
  const [tab, setTab] = useState('flights');
  return (
    <Sample title="Cards and tabs">
      <Controls.Card extStyles={{ marginBottom: 16 }}>
        <Controls.HorizontalNavTabs listItems={() => tabs} activeId={tab} onClickHandler={setTab} />
        <Text style={{ padding: 16 }}>A card with {tab}</Text>
      </Controls.Card>
      <Controls.OfferCard description="10% off on your next flight with a club card." date="31 Dec" />
    </Sample>
  );
}

function Counters() {
  const [count, setCount] = useState(0);
  // The setter is passed as it is, so a counter has to report the new count and not a step. The
  // three share one count but differ in bounds: 0 to 4, 2 to 2, and 0 to 9 while disabled.
  const counter = { count, onClickHandler: setCount };
  return (
    <Sample title="Counters">
      <View style={row}>
        <Controls.CounterCTA {...counter} minCount={0} maxCount={4} accessibilityLabel="adult" testID="adults" />
        <Controls.CounterCTA {...counter} minCount={2} maxCount={2} />
        <Controls.CounterCTA {...counter} minCount={0} maxCount={9} disabled />
      </View>
    </Sample>
  );
}

/**
 * Only the student fare carries a hint, so the tooltips around the other two get no content.
 */
const fares = [
  { id: 'regular', label: 'regular fare' },
  { id: 'student', label: 'student', hint: 'Carry your student card to the airport.' },
  { id: 'soldOut', label: 'armed forces' },
];

const logo = '/static/images/airline-logos/velora.png';

function Radios() {
  // One choice for the three radio groups: picking the student fare also marks the student bank
  // and the student special fare.
  const [fare, setFare] = useState('regular');
  // Works out the state of an item from its id alone, which lets groups with different items share
  // it. With 'student' chosen, itemProps('student') is active and enabled, while
  // itemProps('soldOut') is inactive and disabled.
  const itemProps = (id: string) => ({
    isActive: id === fare,
    disabled: id === 'soldOut',
    onItemClick: () => setFare(id),
  });
  return (
    <Sample title="Radio items, with hints around them">
      <View role="radiogroup" aria-label="Fare" style={[row, { alignItems: 'flex-start' }]}>
        {fares.map((item) => (
          <Controls.Tooltip key={item.id} content={item.hint && <Hint text={item.hint} />}>
            <Controls.RadioBase item={item} {...itemProps(item.id)} />
          </Controls.Tooltip>
        ))}
      </View>
      <View role="radiogroup" aria-label="Bank" style={{ flexDirection: 'row' }}>
        {['regular', 'student'].map((id) => (
          <Controls.RadioBase key={id} item={{ id, label: `${id} bank`, logo }} {...itemProps(id)} />
        ))}
      </View>
      <View
        role="radiogroup"
        aria-label="Special fare"
        style={{ flexDirection: 'row', flexWrap: 'wrap', padding: 8, backgroundColor: baseStyleGuide.primaryColor }}
      >
        {fares.map((item) => (
          <Controls.RadioBase
            key={item.id}
            item={item}
            {...itemProps(item.id)}
            specialCategoryButton
            extStyles={{ itemLabelcolor: baseStyleGuide.white }}
          />
        ))}
      </View>
      <View style={[row, { marginTop: 12 }]}>
        {(['right', 'top', 'bottom', 'left'] as const).map((position) => (
          <Controls.Tooltip key={position} position={position} content={<Hint text={`On the ${position}`} />}>
            <CTA label={position} secondary />
          </Controls.Tooltip>
        ))}
      </View>
    </Sample>
  );
}

/**
 * Used by Radios further up, which works because function declarations are hoisted. The maximum
 * width makes a long hint wrap instead of stretching across the page.
 */
function Hint({ text }: { text: string }) {
  return (
    <View style={{ maxWidth: 320, padding: 10, borderRadius: 4, backgroundColor: '#333' }}>
      <Text style={{ color: '#fff', fontSize: 12 }}>{text}</Text>
    </View>
  );
}

const currencies = ['INR', 'AED', 'USD', 'EUR', 'GBP', 'SGD', 'OMR', 'THB'];
const stations = ['Delhi', 'Mumbai', 'Bengaluru', 'Goa', 'Dubai'];
const arrow = <HomeDropdownIcon width={10} height={6} fill={baseStyleGuide.dustyGrayApproxColor} />;
/**
 * Padding for the station entries; the currency entries keep the button's own.
 */
const option = { paddingVertical: 10, paddingHorizontal: 16 };

function Dropdowns() {
  // The currency list is opened and closed by its label, so the shared hook is enough. The station
  // list opens on focus and needs its own flag, because the flag also decides which text the field
  // shows.
  const { isDropdownActive, toggleDropdown, closeDropdown } = Controls.useToggleDropCommon();
  const [currency, setCurrency] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  // What is typed is kept apart from the chosen station. Clicking outside while searching just
  // ends the search, and the field shows the earlier station again.
  const [search, setSearch] = useState('');
  const [station, setStation] = useState('');
  // Matches any part of the name, whatever the case: "ba" finds Mumbai and Dubai, "d" finds Delhi
  // and Dubai. An empty search finds all five stations.
  const found = stations.filter((name) => name.toUpperCase().includes(search.toUpperCase()));
  return (
    <Sample title="Dropdowns">
      <View style={{ gap: 12 }}>
        <Dropdown visible={isDropdownActive} onOutsideClickHandler={closeDropdown}>
          <DropdownLabel title="Currency" label={currency} icon={arrow} onClickHandler={toggleDropdown} />
          <DropdownContent
            visible={isDropdownActive}
            isCurrrencyDropdown
            extStyles={{ container: { width: 140, height: 200 } }}
          >
            {currencies.map((name) => (
              <CTA
                key={name}
                label={name}
                transparent
                onClickHandler={() => {
                  setCurrency(name);
                  // Choosing is a click inside the dropdown, which the handler for outside clicks
                  // doesn't cover, so the list is closed here.
                  closeDropdown();
                }}
              />
            ))}
          </DropdownContent>
        </Dropdown>
        <Dropdown visible={isSearching} onOutsideClickHandler={() => setIsSearching(false)}>
          <DropdownLabel
            isTextInput
            title="From"
            label={isSearching ? search : station}
            inputProps={{
              onInputChange: setSearch,
              onFocus: () => {
                // Empties the search before the list opens, so each visit starts with the full
                // list and not with what was typed last time.
                setSearch('');
                setIsSearching(true);
              },
            }}
          />
          <DropdownContent visible={isSearching} isHomeCalendar>
            {found.map((name) => (
              <CTA
                key={name}
                label={name}
                transparent
                onClickHandler={() => {
                  setStation(name);
                  // Ending the search closes the list and also switches the field from the typed
                  // text to the station just stored.
                  setIsSearching(false);
                }}
                extStyles={{ container: option }}
              />
            ))}
          </DropdownContent>
        </Dropdown>
        <DropdownLabel title="Locked" label="2 Passengers" icon={arrow} disabled />
      </View>
    </Sample>
  );
}

function Form() {
  // Texts by field key. The date, the country and the consent have state of their own because they
  // aren't strings.
  const [values, setValues] = useState<Record<string, string>>({});
  // Undefined until a day is chosen, which leaves room for the placeholder. The picker gets it as
  // a Date, while its bounds are written as strings.
  const [birthday, setBirthday] = useState<Date>();
  const [country, setCountry] = useState<CountryInfo>();
  // Send stays disabled until this is ticked, and is disabled again if the tick is taken back.
  const [hasAgreed, setHasAgreed] = useState(false);
  const [message, setMessage] = useState('');
  // The labelled inputs are given this function directly and call it with their key and the text.
  // The key arrives as unknown, so it is turned into a string before it names a property. The
  // first name field reports only its text and needs a wrapper that adds the key.
  const set = (key: unknown, text: string) => setValues({ ...values, [String(key)]: text });
  // The message doubles as the sign that Send was pressed, so nothing is flagged before that.
  // After it, "asha" or an empty email gives the error and hides "Sent"; typing an @ swaps the two
  // without another press.
  const wrongEmail = message && !values.email?.includes('@') ? 'Please enter a valid email address' : '';
  return (
    <Sample title="Form">
      <View style={{ gap: 16 }}>
        <TextField
          variant="firstName"
          label="First name"
          value={values.firstName}
          onChangeText={(text) => set('firstName', text)}
        />
        <TextInputWithLabel
          label="Email"
          errorMsg={wrongEmail}
          inputProps={{ key: 'email', value: values.email, onInputChange: set, placeholder: 'you@example.com' }}
        />
        <TextField
          variant="datepicker"
          label="Date of birth"
          value={birthday}
          onChangeText={setBirthday}
          inputProps={{ placeholder: 'Choose a day' }}
          pickerProps={{ minDate: '2010-01-01', maxDate: '2020-03-15', currentDate: birthday }}
        />
        <TextInputWithLabel
          label="Mobile number"
          inputProps={{
            key: 'mobile',
            value: values.mobile,
            onInputChange: set,
            maxLength: 10,
            showRemainingChars: true,
            prefixComponent: (
              <Controls.CountryCodeDropdown
                selected={country}
                onUpdateCountryCode={(_, chosen) => setCountry(chosen)}
                extStyles={{ labelContainer: { width: 70, height: 40, borderWidth: 0, paddingHorizontal: 6 } }}
              />
            ),
          }}
        />
        <TextInputWithLabel label="Read only" inputProps={{ value: 'VEL123', editable: false }} />
        <TextField label="Disabled" value="Not now" disabled />
        <Checkbox label="I agree to the terms" isSelected={hasAgreed} onSelect={setHasAgreed} />
        <Checkbox label="Not to be had" disabled />
        <CTA label="Send" primary disabled={!hasAgreed} onClickHandler={() => setMessage('Sent')} />
        <Text aria-live="polite">{wrongEmail ? '' : message}</Text>
      </View>
    </Sample>
  );
}

function Calendars() {
  // Months count from 0 in this constructor, so the starting day is 10 March 2015. The bounds
  // below run from 1 January 2010 to 15 March 2020 in the same way.
  const [day, setDay] = useState(new Date(2015, 2, 10));
  const bounds = { minDate: new Date(2010, 0, 1), maxDate: new Date(2020, 2, 15) };
  // The second calendar gets no current date but reports to the same setter, so a day picked there
  // changes the title and the first calendar.
  return (
    <Sample title={`Calendars: ${day.toDateString()}`}>
      <View style={row}>
        <Controls.WebDatePicker {...bounds} currentDate={day} onSelect={setDay} />
        <Controls.WebDatePicker {...bounds} onSelect={setDay} />
      </View>
    </Sample>
  );
}

/**
 * The width of 600 is larger than the 360 given to the phone samples, to leave room for rows of
 * desktop controls.
 */
export default () => (
  <Samples width={600}>
    <Buttons />
    <Headings />
    <CardsAndTabs />
    <Counters />
    <Radios />
    <Dropdowns />
    <Form />
    <Calendars />
  </Samples>
);
