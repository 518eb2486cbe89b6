/*
 * Builds the style sheet of the assessment drawer from the theme colours it is given. The drawer
 * creates it and passes it down to the question, the result and the submission indicator, so they
 * all follow the same theme. Some styles depend on each other: the orb and its ring share a size
 * of 190, with the dots laid over their centre, and the result card clips its picture to the
 * rounded corners.
 */
import { AdaptStyleSheet, mediumFont, numberFont } from 'app/utils'

/**
 * All seven parameters are plain strings, so the compiler does not notice two that are swapped,
 * and callers must keep the order. The fixed height of middle serves loading, a failed load and
 * submission alike, which keeps the sheet from changing size between them.
 */
export const createStyles = (
  primary: string,
  optionBackground: string,
  disabledBackground: string,
  sheetBackground: string,
  mainText: string,
  assistText: string,
  buttonText: string,
) =>
  AdaptStyleSheet.create({
    sheet: { flexShrink: 1, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: sheetBackground },
    middle: { height: 340, alignItems: 'center', justifyContent: 'center' },
    steps: { flexDirection: 'row', gap: 6, marginBottom: 16 },
    step: { flex: 1, height: 4, borderRadius: 2, backgroundColor: optionBackground },
    stepReached: { backgroundColor: primary },
    question: { ...mediumFont(16, mainText), lineHeight: 22 },
    description: { marginTop: 4, fontSize: 12, lineHeight: 16, color: assistText },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 12,
      padding: 14,
      borderRadius: 12,
      backgroundColor: optionBackground,
    },
    label: { flex: 1, marginRight: 12, fontSize: 14, lineHeight: 20, color: mainText },
    radio: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
    radioOn: { backgroundColor: primary },
    radioOff: { borderWidth: 1.5, borderColor: '#C5CAD3' },
    footer: { flexDirection: 'row', gap: 12, marginTop: 20 },
    button: { flex: 1 },
    buttonDisabled: { backgroundColor: disabledBackground },
    buttonText: { color: buttonText },
    orb: { width: 190, height: 190, alignItems: 'center', justifyContent: 'center' },
    ring: { width: 190, height: 190 },
    dots: { position: 'absolute', flexDirection: 'row', pointerEvents: 'none' },
    dot: { width: 9, height: 9, marginHorizontal: 5, borderRadius: 9 },
    submitting: { ...mediumFont(16, mainText, 'center'), marginTop: 20 },
    resultCard: {
      alignItems: 'center',
      paddingVertical: 32,
      paddingHorizontal: 16,
      borderRadius: 16,
      overflow: 'hidden',
    },
    resultText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: mainText },
    resultValue: { ...numberFont(40), lineHeight: 48, marginVertical: 8 },
    tips: { marginTop: 12, fontSize: 12, lineHeight: 18, textAlign: 'center', color: assistText },
  })

/**
 * Derived from the function, so a style added or renamed above reaches the components without a
 * second declaration.
 */
export type DrawerStyles = ReturnType<typeof createStyles>
