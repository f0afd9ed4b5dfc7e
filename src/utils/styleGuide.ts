/*
 * Holds the app's colours and sizes, and builds text, layout, border, form, transition and loader
 * styles from them. Each style group is a plain object filled when the module loads, so the
 * platform and window width are read at that moment. The groups are then merged into one object
 * whose properties become getters: a style goes through StyleSheet.create at its first read and is
 * kept for later reads. Constants must therefore stand above the groups that use them.
 */
import { Dimensions, Platform, StyleSheet } from 'react-native';

/**
 * Puts the alpha into the colour itself, so only what is painted with it turns see-through: 0.5
 * gives "rgba(0, 0, 0, 0.5)". A style's opacity would fade the children too.
 */
const blackWithOpacity = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;
const whiteWithOpacity = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;

/**
 * Some values stand under several names, such as #cccccc for borderGrey and silverApproxColor;
 * changing one leaves the other as it was. The four names ending in WithOpacity are functions, to
 * be called with an alpha from 0 to 1. The const assertion keeps weights as literals like '400',
 * which style types accept where they refuse a plain string.
 */
const commonBaseStyleGuide = {
  white: '#ffffff',
  black: '#000000',
  baseLightTextColor: '#fff',
  baseDarkTextColor: '#000',
  primaryBtnColor: '#ffffff',
  orangeTextColor: '#f7941d',
  primaryOrange: '#f7991d',
  radioYellowSelect: '#f59d00',
  boxSelectColour: '#FEF4E8',
  selectedColor: 'rgba(247,153,29,0.1)',
  selectedBorderColor: 'rgba(247,153,29,0.3)',
  selectedBorderColor2: 'rgba(247,153,29,0.15)',
  bridalHeathApproxColor: '#fff9f2',
  panchoApproxColor: '#ecceaa',
  sharonRoseApproxColor: '#b06000',
  goldenHighlightTextColor: '#a27c07',
  redBackground: '#c30b12',
  redColor: '#ff0000',
  monzoApproxColor: '#d0021b',
  guardsmanRedApproxColor: '#b70007',
  primaryGreen: '#1caf5e',
  upcomingTrip: '#1dce6c',
  flightGreenColor: '#559b09',
  emeraldApproxColor: '#38c172',
  checkboxDefaultActiveColor: '#007AFF',
  darkBackground: '#000000',
  codGrayApproxColor: '#111111',
  darkGrey: '#3c3c3c',
  doveGrayApproxColor: '#666666',
  boulderApproxColor: '#777777',
  grayApproxColor: '#929292',
  checkboxLightBlack: '#9b9b9b',
  dustyGrayApproxColor: '#999999',
  footerDisabledColorIcon: '#a0a0a0',
  silverChaliceColor: '#aaaaaa',
  silverChaliceApproxColor: '#adadad',
  placeHolderTextColor: '#b2b2b2',
  borderGrey: '#cccccc',
  silverApproxColor: '#cccccc',
  lightGrey: '#dddddd',
  altoApproxColor: '#dddddd',
  textLightFontColor: '#eaeaea',
  borderColor: 'rgb(236, 236, 236)',
  toggleOffColor: '#eeeeee',
  galleryApproxColor: '#eeeeee',
  concreteSolidColor: '#f2f2f2',
  wildSandApproxColor: '#f6f6f6',
  appBackgroundColor: '#f7f7f7',
  alabasterApproxColor: '#f9f9f9',
  lightGreyBackgroundColor: '#fafafa',

  primaryFontColorWithOpacity: blackWithOpacity,
  baseDarkTextColorWithOpacity: blackWithOpacity,
  secondaryFontColorWithOpacity: whiteWithOpacity,
  baseLightTextColorWithOpacity: whiteWithOpacity,

  extraSmallerFontSize: 10,
  extraSmallFontSize: 11,
  smallFontSize: 12,
  regularFontSize: 13,
  primaryBtnFontSize: 14,
  pseudoMediumFontSize: 16,
  mediumFontSize: 18,
  largeFontSize: 20,
  pseudoLargeFontSize: 24,
  extraLargeFontSize: 26,
  extraLargerFontSize: 32,

  normalFontWeight: '400',
  semiBoldFontWeight: '500',
  primaryBtnFontWeight: '500',
  boldFontWeight: '600',
  superBoldFontWeight: '700',

  smallBorderRadius: 2,
  mediumBorderRadius: 4,
  defaultBorderRadius: 4,
  borderRadiusLarge: 10,

  defaultPadding: 16,
  containerPadding: 20,
  lowerResolutionPadding: 20,
  baseTopMargin: 30,

  headerZIndex: 10,
  searchSummaryZIndex: 11,
  footerZIndex: -1,
} as const;

/**
 * The spread comes first, so a name repeated below it would replace the common value. At present
 * no name is in both.
 */
export const baseStyleGuide = {
  ...commonBaseStyleGuide,
  primaryColor: '#c30b12',
  primaryColorFirstShade: '#810005',
  secondaryColor: '#f7941d',
  primaryBtnBg: '#f7941d',
  success: '#559b09',
  error: '#dd3734',
  primaryFontColor: '#000000',
  secondaryFontColor: '#ffffff',
  loyaltyColor: '#cb9f41',
  loyaltyColor2: '#e1c16f',
} as const;

/**
 * Short names for the tables below. Weights follow this guide and not CSS keywords: bold is '600'
 * here, while CSS bold means 700.
 */
const {
  extraSmallerFontSize: extraSmaller,
  extraSmallFontSize: extraSmall,
  smallFontSize: small,
  regularFontSize: regular,
  pseudoMediumFontSize: pseudoMedium,
  mediumFontSize: medium,
  largeFontSize: large,
  extraLargeFontSize: extraLarge,
  baseDarkTextColor: black,
  baseLightTextColor: white,
  normalFontWeight: normal,
  semiBoldFontWeight: semiBold,
  boldFontWeight: bold,
  primaryColor,
  secondaryColor,
} = baseStyleGuide;

/**
 * Opacities for fadedFont, from the faintest to the nearly solid.
 */
const halfOpaque = 0.5;
const moreOpaque = 0.64;
const partialOpaque = 0.7;
const slightOpaque = 0.87;

/**
 * Taken from the constants, so it is '400', '500' or '600'. The guide's '700' doesn't compile as
 * an argument of font.
 */
type FontWeight = typeof normal | typeof semiBold | typeof bold;

const font = (fontSize: number, color: string, fontWeight: FontWeight) => ({ fontSize, color, fontWeight });

/**
 * Fades the whole element, with any background or child it has, and not the letters alone. For
 * example, 11, 0.5, '#000' and '400' give { fontSize: 11, color: '#000', fontWeight: '400',
 * opacity: 0.5 }.
 */
const fadedFont = (fontSize: number, opacity: number, color: string, fontWeight: FontWeight) => ({
  ...font(fontSize, color, fontWeight),
  opacity,
});

/** Checks and types styles that are not created yet. */
const named: typeof StyleSheet.create = (styles) => styles;

/**
 * Entries without a colour or weight, such as baseText and boldStyle, leave that to the styles
 * they are combined with. The section subtitle and the labels fade through their colour's alpha,
 * so they set no opacity that a later style would have to undo.
 */
const textStyles = named({
  extraSmallerWhiteSemiBoldFonts: font(extraSmaller, white, semiBold),

  extraSmallBlackNormalFonts: font(extraSmall, black, normal),
  extraSmallBlackSemiBoldFonts: font(extraSmall, black, semiBold),
  extraSmallWhiteNormalFonts: font(extraSmall, white, normal),
  extraSmallWhiteBoldFonts: font(extraSmall, white, bold),
  extraSmallHalfOpaqueBlackNormalFonts: fadedFont(extraSmall, halfOpaque, black, normal),
  extraSmallHalfOpaqueWhiteNormalFonts: fadedFont(extraSmall, halfOpaque, white, normal),
  extraSmallPartialOpaqueWhiteNormalFonts: fadedFont(extraSmall, partialOpaque, white, semiBold),
  extraSmallDgcaFonts: font(extraSmall, baseStyleGuide.orangeTextColor, semiBold),

  smallBlackNormalFonts: font(small, black, normal),
  smallBlackSemiBoldFonts: font(small, black, semiBold),
  smallBlackBoldFonts: font(small, black, bold),
  smallWhiteNormalFonts: font(small, white, normal),
  smallHalfOpaqueWhiteNormalFonts: fadedFont(small, halfOpaque, white, normal),
  smallHalfOpaqueBlackNormalFonts: fadedFont(small, halfOpaque, black, normal),
  smallHalfOpaqueBlackBoldFonts: fadedFont(small, halfOpaque, black, bold),
  smallMoreOpaqueBlackNormalFonts: fadedFont(small, moreOpaque, black, normal),
  smallMoreOpaqueWhiteNormalFonts: fadedFont(small, moreOpaque, white, normal),
  errorFonts: font(small, baseStyleGuide.guardsmanRedApproxColor, normal),

  regularWhiteNormalFonts: font(regular, white, normal),
  regularWhiteSemiBoldFonts: font(regular, white, semiBold),
  regularBlackNormalFonts: font(regular, black, normal),
  regularBlackSemiBoldFonts: font(regular, black, semiBold),
  regularBlackBoldFonts: font(regular, black, bold),
  regularHalfOpaqueBlackFonts: fadedFont(regular, 0.9, black, normal),
  regularOpaqueBlackNormalFonts: fadedFont(regular, slightOpaque, black, normal),

  pseudoMediumBlackNormalFonts: font(pseudoMedium, black, normal),
  pseudoMediumBlackSemiBoldFonts: font(pseudoMedium, black, semiBold),
  pseudoMediumBlackBoldFonts: font(pseudoMedium, black, bold),
  pseudoMediumBoldFonts: { fontSize: pseudoMedium, fontWeight: bold },
  pseudoMediumHalfOpaqueBlackNormalFonts: fadedFont(pseudoMedium, halfOpaque, black, normal),
  pseudomediumSlightOpaqueBlackBoldFonts: fadedFont(pseudoMedium, slightOpaque, black, bold),
  pseudoMediumPartialOpaqueWhiteSemiBoldFonts: fadedFont(pseudoMedium, partialOpaque, white, semiBold),
  pseudoMediumSecondaryColorSemiBoldFonts: font(pseudoMedium, secondaryColor, semiBold),
  pseudoBoldSecondaryColorSemiBoldFont: font(pseudoMedium, secondaryColor, semiBold),

  mediumBlackNormalFonts: font(medium, black, normal),
  mediumBlackSemiBoldFonts: font(medium, black, semiBold),
  mediumBlackBoldFonts: font(medium, black, bold),
  mediumWhiteSemiBoldFonts: font(medium, white, semiBold),
  mediumWhiteBoldFonts: font(medium, white, bold),
  mediumHalfOpaqueWhiteSemiBoldFonts: fadedFont(medium, halfOpaque, white, semiBold),
  mediumSlightOpaqueBlackNormalFonts: fadedFont(medium, slightOpaque, black, normal),

  largeBlackFonts: { fontSize: large, color: black },
  largeBlackSemiBoldFonts: font(large, black, semiBold),
  largeBlackBoldFonts: font(large, black, bold),
  largePrimaryColorSemiBoldFonts: font(large, primaryColor, semiBold),
  extraLargeOpaqueBlackBoldFonts: fadedFont(extraLarge, slightOpaque, black, bold),

  baseText: { fontSize: 14 },
  boldStyle: { fontWeight: bold },
  titleText: { fontSize: large, fontWeight: semiBold },
  subTitleText: { fontSize: 14, fontWeight: normal },
  sectionTitle: font(pseudoMedium, black, semiBold),
  sectionSubTitle: { ...font(small, blackWithOpacity(0.5), normal), marginTop: 4, marginBottom: 8 },
  labelStyles: { ...font(small, blackWithOpacity(0.5), normal), marginBottom: 8 },
  labelText: font(small, whiteWithOpacity(0.5), normal),
});

/**
 * In the row wrappers alignItems places children vertically and justifyContent spreads them
 * horizontally: crsbWrapper centres them in height and pushes the outer two to the edges.
 * contentCenter and contentBottom name no direction, so React Native's default column applies and
 * the two swap axes. modalEnvelop darkens only its background, so what lies on it stays solid.
 * removeBoxShadow is an empty style outside the web, and so can be listed on every platform.
 */
const layoutStyles = named({
  fullScreen: { flex: 1 },
  takeAvailableSpace: { flex: 1 },
  rowFlexDir: { flexDirection: 'row' },
  colFlexDir: { flexDirection: 'column' },
  contentCenter: { alignItems: 'center', justifyContent: 'center' },
  contentBottom: { alignItems: 'center', justifyContent: 'flex-end' },
  flexStart: { alignItems: 'flex-start' },
  mr10: { marginRight: 10 },
  ml10: { marginLeft: 10 },

  brWrapper: { flexDirection: 'row', alignItems: 'baseline' },
  crWrapper: { flexDirection: 'row', alignItems: 'center' },
  fsrWrapper: { flexDirection: 'row', alignItems: 'flex-start' },
  ferWrapper: { flexDirection: 'row', alignItems: 'flex-end' },
  brferWrapper: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' },
  crfeWrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  brsbWrapper: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  crsbWrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fsrsbWrapper: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  fersbWrapper: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },

  modalEnvelop: { flex: 1, backgroundColor: blackWithOpacity(0.5) },
  removeBoxShadow: Platform.select({ web: { boxShadow: 'none' }, default: {} }),
});

/**
 * Black at 5 percent lets the background through, so this line changes with what lies under it;
 * lineColor is a solid grey.
 */
const hairlineColor = blackWithOpacity(0.05);
const lineColor = baseStyleGuide.altoApproxColor;
/**
 * Without the const assertion alignSelf would widen to string, and the styles that spread this
 * would no longer type-check.
 */
const separator = { height: 1, backgroundColor: baseStyleGuide.black, opacity: 0.1, alignSelf: 'center' } as const;

/**
 * The partial separator's width is worked out once, at load: a window 375 wide gives 343, which
 * alignSelf centres with 16 free on either side. It keeps that width when the window changes,
 * unlike the one with 100%.
 */
const borderStyles = named({
  baseBorder: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: hairlineColor },
  baseTopBorder: { borderTopWidth: 1, borderColor: hairlineColor },
  baseBottomBorder: { borderBottomWidth: 1, borderColor: hairlineColor },
  fullBorder: { borderWidth: 1, borderColor: lineColor },
  topBorder: { borderTopWidth: 1, borderColor: lineColor },
  rightBorder: { borderRightWidth: 1, borderColor: lineColor },
  bottomBorder: { borderBottomWidth: 1, borderColor: lineColor },
  leftBorder: { borderLeftWidth: 1, borderColor: lineColor },
  fullBorderOrange: { borderWidth: 1, borderColor: baseStyleGuide.primaryOrange },
  seperatorView: { ...separator, width: '100%' },
  partialSeperatorView: { ...separator, width: Dimensions.get('window').width - 32 },
});

/**
 * Used both for inputs and for the views around them. An input with sectionInputStyle inside a
 * view that has this too would show two lines.
 */
const underline = { borderBottomWidth: 1, borderBottomColor: blackWithOpacity(0.15) };

/**
 * Space under an input's text depends on the platform: none on Android, 6 elsewhere.
 * sectionInputStyle and sectionInputCCCustomStyle each state this, so a change to one belongs in
 * the other as well, or fields side by side lose their common baseline. On the web, an outline
 * width of 0 also hides the browser's focus ring.
 */
const formStyles = named({
  section: {
    backgroundColor: baseStyleGuide.white,
    padding: baseStyleGuide.defaultPadding,
    marginBottom: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: hairlineColor,
  },
  sectionInputStyle: {
    ...font(pseudoMedium, baseStyleGuide.darkGrey, normal),
    ...underline,
    width: '100%',
    ...Platform.select({
      android: { padding: 0 },
      web: { paddingBottom: 6, outlineStyle: 'solid', outlineWidth: 0 },
      default: { paddingBottom: 6 },
    }),
  },
  sectionInputViewStyle: underline,
  fieldMessage: { ...font(extraSmall, baseStyleGuide.error, normal), marginTop: 5 },
  sectionInputWrapper: underline,
  mobileCCWrapperStyle: { flexDirection: 'row', marginTop: 20 },
  mobileCCSegStyles: { marginLeft: 12 },
  mobileInputStyle: { flex: 1, marginTop: 26 },
  sectionInputCCCustomStyle: { paddingBottom: Platform.OS === 'android' ? 0 : 6 },
  countryDropDownContainerStyles: Platform.select({ android: { paddingBottom: 4 }, default: {} }),
});

/**
 * Gives an empty object on phones, so it can be spread into any style there and changes happen at
 * once. Durations are CSS texts with their unit, as in '0.3s'.
 */
const webTransition = (transitionProperty: string, transitionDuration: string, transitionTimingFunction: string) =>
  Platform.select({ web: { transitionProperty, transitionDuration, transitionTimingFunction }, default: {} });

/**
 * The two height styles describe the closed state: size 0 with the overflow hidden. To open, a
 * style placed after them must set a larger height or maxHeight, and that is the change the
 * browser animates.
 */
const transitionStyles = named({
  transformTransition: webTransition('transform', '0.3s', 'ease-in-out'),
  heightTransition: { height: 0, minHeight: 0, overflow: 'hidden', ...webTransition('height', '0.5s', 'ease-in-out') },
  maxHeightTransition: { maxHeight: 0, overflow: 'hidden', ...webTransition('max-height', '0.5s', 'ease-in') },
});

/**
 * The wrapper lies over its whole parent and centres the loader there. The loader's radius is half
 * its side, 20 of 40, which makes it a circle; a new size needs a new radius.
 */
const loaderStyles = named({
  loaderIcon: { width: 60, height: 60 },
  paymentLoaderIcon: { width: 30, height: 30 },
  inlineLoaderWrapper: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  inlineLoader: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: baseStyleGuide.white,
    ...Platform.select({ web: { boxShadow: 'rgba(255, 0, 0, 0.20) 0 0 10px 2px' }, default: {} }),
  },
});

/** To create all of them would hold up the first page, which reads few: each is created when it is first read. */
function createOnUse<Styles extends object>(styles: Styles) {
  // Object.entries copies the pairs before the first property is replaced, so each style here is
  // the plain object and not a getter.
  for (const [name, style] of Object.entries(styles)) {
    // Declared inside the loop, so each getter keeps a result of its own.
    let created: object | undefined;
    // Later reads return the very same object, which lets components compare styles by identity.
    // The property stays enumerable, so spreading the sheet or listing its values would create
    // every style at once. There is no setter: assigning to a name throws in a module.
    Object.defineProperty(styles, name, { get: () => (created ??= StyleSheet.create({ style }).style) });
  }
  return styles;
}

/**
 * The spreads make a new object, so the getters replace nothing in the groups themselves. A name
 * used in two groups would silently take the later one's style.
 */
const sharedStyles = createOnUse({
  ...textStyles,
  ...layoutStyles,
  ...borderStyles,
  ...formStyles,
  ...transitionStyles,
  ...loaderStyles,
});

/**
 * Object.assign adds to the same object and leaves its getters unread, where a spread would run
 * them all. The footer holds several styles one level down, so it is added after createOnUse,
 * which would take it for a single style. These remain plain objects.
 */
export const baseStyleSheet = Object.assign(sharedStyles, {
  fareBreakUpFooter: {
    container: { backgroundColor: '#292828' },
    titleLabel: { color: '#ffffff' },
    valueLabel: { color: '#ffffff' },
    infoIcon: { color: '#ffffff' },
  },
});
