/*
 * Shows the fraud tips in a card over the page: a picture, fixed headings, the configured rules
 * and an optional footer. `resolveAntiFraudCopy` turns the back-end's data into rules and footer
 * text, and `splitRuleIndex` separates a leading number so that it gets its own column. The modal
 * holds no open state. Its ways of closing all call `onClose`, and it disappears when the parent
 * sets `visible` to false.
 */
import { CompatibleFastImage } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, getPlatformFontStyle, mediumFont, regularFont } from 'app/utils'
import { Box, Button, CloseButton, Flex, Text, useTheme } from 'design-kit'
import { useEffect, useId } from 'react'
import { Image, ScrollView, useWindowDimensions, View } from 'react-native'
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg'
import type { AntiFraud } from '../../api'
import { FadingOverlay } from '../dialogs'
import { textsOf } from '../texts'

// UNCONFIRMED(operations): this picture.
const HERO = staticFile('business-loan/landing/anti-fraud.png')

export const toRuleList = textsOf

/**
 * A footer that is missing, blank or not a string becomes an empty string, which leaves the footer
 * out of the card.
 */
export const resolveAntiFraudCopy = (antiFraud?: AntiFraud | null) => ({
  rules: toRuleList(antiFraud?.bodyContents),
  footer: typeof antiFraud?.bottomContent === 'string' ? antiFraud.bottomContent.trim() : '',
})

/** Splits the number from "1. Never pay a fee". Does not split a rule with several lines. */
export function splitRuleIndex(rule: string): { index?: string; body: string } {
  // "2、 Keep your PIN" gives the index "2、" and the body "Keep your PIN". Without a leading number
  // and one of the three marks there is no match, as in "2) Keep your PIN", and the rule is
  // returned whole. The dot in the pattern doesn't match a line break, which is why a rule with
  // several lines stays whole.
  const [, number, mark, body] = rule.match(/^(\d+)\s*([.．、])\s*(.+)$/) ?? []
  return body ? { index: `${number}${mark}`, body: body.trim() } : { body: rule }
}

function Glow({ color }: { color: string }) {
  // The rectangle finds its gradient through this id, so it has to differ between glows that are
  // mounted together.
  const id = useId()
  // The gradient's centre lies just above the top edge, near the right. With a radius of about 121
  // the colour fades out at the bottom edge, 116 down, and is gone left of about x = 60.
  return (
    <View style={styles.glow}>
      <Svg width="100%" height="100%" viewBox="0 0 224 116">
        <Defs>
          <RadialGradient id={id} cx={181.179} cy={-4.42854} r={120.679} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor={color} stopOpacity={0.22} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={224} height={116} fill={`url(#${id})`} />
      </Svg>
    </View>
  )
}

interface Props {
  visible: boolean
  antiFraud?: AntiFraud | null
  onClose: () => void
}

export function AntiFraudTipsModal({ visible, antiFraud, onClose }: Props) {
  const { colors } = useTheme()
  const { height } = useWindowDimensions()
  // Stands before the early return because hooks must run on each render. It therefore fetches the
  // picture on mounting, while the tips are still closed. A failed fetch is ignored.
  useEffect(() => void Image.prefetch(HERO).catch(() => {}), [])
  if (!visible) return null

  const { rules, footer } = resolveAntiFraudCopy(antiFraud)
  // The position serves as the key, since two rules may have the same text.
  const rows = rules.map((rule, place) => ({ ...splitRuleIndex(rule), place }))
  // Drops the press event, so `onClose` is called without arguments.
  const close = () => onClose()
  // The rules take up at most 52% of the window's height, which is 416 in a window of 800, and
  // scroll beyond that. This keeps the button and the footer within reach. Without rules the frame
  // is left out and the button remains.
  return (
    <FadingOverlay onBack={close} style={styles.screen}>
      <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
        <Glow color={colors.colorPrimary} />
        <CompatibleFastImage source={{ uri: HERO }} resizeMode="contain" style={styles.hero} />
        <Text accessibilityRole="header" color="colorPrimary" style={styles.title}>
          Protect Your Loan
        </Text>
        <Text color="colorPrimary" style={styles.subtitle}>
          Follow these rules to avoid fraud
        </Text>
        <View style={styles.body}>
          {rows.length > 0 && (
            <ScrollView
              bounces={false}
              showsVerticalScrollIndicator={false}
              style={[styles.rules, { maxHeight: height * 0.52 }]}
            >
              <Box gap="spacingX8" borderColor="colorBackgroundGray" style={styles.frame}>
                {rows.map(({ index, body, place }) => (
                  <Flex key={place} alignItems="flex-start">
                    {!!index && (
                      <Text color="colorTextMain" style={styles.index}>
                        {index}
                      </Text>
                    )}
                    <Text color="colorTextMain" style={styles.rule}>
                      {body}
                    </Text>
                  </Flex>
                ))}
              </Box>
            </ScrollView>
          )}
          <Button block title="Got it" borderRadius={12} onPress={close} />
        </View>
        {!!footer && (
          <Box backgroundColor="colorBackgroundGray" style={styles.footer}>
            <Text color="colorTextNormal" style={styles.footerText}>
              {footer}
            </Text>
          </Box>
        )}
        <CloseButton size={20} onPress={close} style={styles.close} />
      </Box>
    </FadingOverlay>
  )
}

AntiFraudTipsModal.displayName = 'AntiFraudTipsModal'

export default AntiFraudTipsModal

/**
 * The picture is 121 high and pulled up by 72, so 49 of it lie inside the card; the card's own top
 * margin of 72 makes room for the rest. Clipping the card would cut the picture off, so the glow
 * and the footer round their own corners to match its radius of 20.
 */
const styles = AdaptStyleSheet.create({
  screen: { paddingVertical: 24 },
  card: { flexShrink: 1, width: 327, marginTop: 72, borderRadius: 20, boxShadow: '0 9px 12px rgba(32, 32, 70, 0.18)' },
  glow: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 224,
    height: 116,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  close: { position: 'absolute', top: 12, right: 12, width: 20, height: 20 },
  hero: { alignSelf: 'center', width: 173, height: 121, marginTop: -72, borderRadius: 12 },
  title: {
    ...getPlatformFontStyle('800'),
    marginTop: 5,
    marginHorizontal: 23,
    fontSize: 20,
    lineHeight: 24,
    textAlign: 'center',
  },
  subtitle: { ...regularFont(14), marginTop: 2, marginHorizontal: 23, lineHeight: 20, textAlign: 'center' },
  body: { flexShrink: 1, paddingHorizontal: 23, paddingVertical: 20 },
  rules: { flexGrow: 0, marginBottom: 20 },
  frame: { padding: 12, borderWidth: 1, borderRadius: 12 },
  index: { ...mediumFont(14), lineHeight: 17, marginRight: 8, flexShrink: 0 },
  rule: { ...mediumFont(13), fontWeight: '600', lineHeight: 17, flex: 1 },
  footer: {
    minHeight: 30,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  footerText: { ...regularFont(12), lineHeight: 14, textAlign: 'center' },
})
