/*
 * Slides a sheet up from the bottom that offers a further loan, with a summary, two benefits and a
 * claim button. An outer component only decides whether the sheet is mounted; the inner one owns
 * the animation, which starts on mount. Closing simply unmounts it, so each opening begins from
 * fresh animation values. The theme flag selects the colors, the header picture and the styling of
 * the summary's HTML together.
 */
import { Lightning } from 'app/assets/loan/home/offers'
import { CachedImageView, RichTextRenderer } from 'app/components'
import { IconFont, Overlay } from 'design-kit'
import { useEffect } from 'react'
import { Animated, Easing, Pressable, StyleSheet, useAnimatedValue, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  fontColorHtmlToSpan,
  MULTI_LOAN_DARK,
  MULTI_LOAN_LIGHT,
  MULTI_LOAN_POPUP_HEADER,
  type MultiLoanInfo,
  themedPopupSummaryHtml,
} from '../../../shared/multiLoan'
import { INK } from '../texts'
import { PrimaryButton } from './AlertModalShell'
import { Words } from './Words'

/**
 * The icon name also serves as the React key, so it must be unique. The layout counts on two
 * entries, because the plus sign is centred between them.
 */
const BENEFITS = [
  { icon: 'Schedule', text: 'Independent\nRepayment Plan' },
  { icon: 'LoanFill', text: 'Flexible Borrowing\nAnytime' },
]

interface SheetProps {
  info: MultiLoanInfo
  isDark?: boolean
  onClose: () => void
  /**
   * Doesn't close the sheet by itself: it stays open until the caller clears `visible`.
   */
  onClaim: () => void
}

/** Offers another loan to a member who has one. Slides in each time it opens, and closes without an animation. */
export function MultiLoanHomePrivilegeSheet(
  props: Omit<SheetProps, 'info'> & { visible: boolean; info?: MultiLoanInfo },
) {
  const { visible, info, ...rest } = props
  // Both are needed: if `visible` is set before the info has arrived, the sheet appears as soon as
  // the info does.
  return visible && info ? <Sheet info={info} {...rest} /> : null
}

function Sheet({ info, isDark = false, onClose, onClaim }: SheetProps) {
  const colors = isDark ? MULTI_LOAN_DARK : MULTI_LOAN_LIGHT
  const { bottom } = useSafeAreaInsets()
  // Starts 600 below its resting place, which hides a sheet up to that height completely.
  const offset = useAnimatedValue(600)
  const dim = useAnimatedValue(0)
  // The empty dependency list runs this once per mount, so a new `info` or theme doesn't replay
  // the opening.
  useEffect(() => {
    // The mask dims to half within 220 ms while the sheet springs up in its own time. Both can use
    // the native driver because only opacity and a transform change.
    const opening = Animated.parallel([
      Animated.timing(dim, { toValue: 0.5, duration: 220, easing: Easing.out(Easing.ease), useNativeDriver: true }),
      Animated.spring(offset, { toValue: 0, damping: 20, stiffness: 180, mass: 1, useNativeDriver: true }),
    ])
    opening.start()
    // Stops an opening that is still running when the sheet is removed early.
    return () => opening.stop()
  }, [])

  // The theme is applied to the HTML first, and then its font colors are turned into spans for the
  // renderer. A missing summary is passed on as an empty text, and an empty result leaves out the
  // whole block.
  const summary = fontColorHtmlToSpan(themedPopupSummaryHtml(info.popupSummary ?? '', isDark))
  const line = <View style={[styles.line, { backgroundColor: colors.close }]} />
  // The order matters: the mask lies at the back, the transparent area above the sheet fills the
  // free height and so pushes the sheet to the bottom. A tap on that area closes the sheet, as do
  // the back action and the cross.
  return (
    <Overlay statusBarTranslucent onBack={onClose}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: dim }]} />
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.above} testID="mask" />
      <Animated.View
        style={[
          styles.sheet,
          { backgroundColor: colors.sheetBg, paddingBottom: bottom + 16, transform: [{ translateY: offset }] },
        ]}
      >
        <CachedImageView
          source={{ uri: MULTI_LOAN_POPUP_HEADER[isDark ? 'newHomeDark' : 'newHome'] }}
          resizeMode="cover"
          style={styles.header}
        />
        <Pressable accessibilityRole="button" aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
          <IconFont name="close" size={20} color={colors.close} />
        </Pressable>
        <View style={[styles.card, { backgroundColor: colors.innerCardBg }]}>
          <View style={styles.product}>
            {line}
            <Lightning size={20} />
            <Words size={18} face="medium" color={colors.title}>
              Velto Loan
            </Words>
            {line}
          </View>
          {!!summary && (
            <RichTextRenderer htmlContent={summary} textStyle={[styles.summary, { color: colors.title }]} />
          )}
          <View style={styles.benefits}>
            {BENEFITS.map(({ icon, text }) => (
              <View key={icon} style={[styles.benefit, { backgroundColor: colors.benefitCardBg }]}>
                <IconFont name={icon} size={30} color={INK.teal} />
                <Words size={12} color={colors.title}>
                  {text}
                </Words>
              </View>
            ))}
            <View style={[styles.plus, { backgroundColor: colors.innerCardBg }]}>
              <IconFont name="add" size={18} color={INK.teal} />
            </View>
          </View>
        </View>
        <PrimaryButton title={info.popupCtaText ?? 'Claim & Borrow'} style={styles.button} onPress={onClaim} />
      </Animated.View>
    </Overlay>
  )
}

/**
 * At a width of 375 the header is 173 high. The card moves up over it by 88, so 173 - 88 = 85 of
 * the picture stays visible above. `plus` has no offsets, so the row's centring puts it over the
 * gap between the two equally wide benefits.
 */
const styles = StyleSheet.create({
  mask: { backgroundColor: '#000000' },
  above: { flex: 1 },
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  header: { width: '100%', aspectRatio: 375 / 173 },
  close: { position: 'absolute', top: 14, right: 15 },
  card: { gap: 12, marginTop: -88, marginHorizontal: 12, padding: 16, borderRadius: 16 },
  product: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  line: { width: 28, height: 1, marginHorizontal: 6, opacity: 0.4 },
  summary: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  benefits: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  benefit: { flex: 1, height: 108, alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 12 },
  plus: { position: 'absolute', padding: 5, borderRadius: 14 },
  button: { marginHorizontal: 12 },
})
