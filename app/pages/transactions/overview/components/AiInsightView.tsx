/*
 * Draws a short text in a speech bubble beside the mascot, and nothing at all if the text is
 * missing or empty. The bubble is an SVG laid behind the text, picked by the current theme.
 */
import { LionAnimation, LionPicture } from 'app/assets/transactions/lion'
import { homeTop, homeTopDark } from 'app/assets/transactions/speech'
import { SvgImageView } from 'app/components'
import { AdaptStyleSheet, regularFont } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { logView } from '../actions'

const SIDE = 56

/** The mascot with a comment about the month. */
export function AiInsightView({ data }: { data?: string }) {
  const { theme } = useTheme()
  // Stands above the early return because React needs the same hooks in each render. It runs once
  // per mount, with or without a text.
  useEffect(() => logView('SavingsPage_AI_View'), [])
  if (!data) return null
  return (
    <View style={styles.row}>
      <View style={styles.mascot}>
        <LionPicture />
        <LionAnimation />
      </View>
      <View style={styles.bar}>
        <SvgImageView xml={theme === 'dark' ? homeTopDark : homeTop} style={StyleSheet.absoluteFill} />
        <Text color="colorTextMain" numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
          {data}
        </Text>
      </View>
    </View>
  )
}

/**
 * Two lines of 17 take 34 of the bar's 48, which leaves 7 above and below.
 */
const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8, marginHorizontal: 16 },
  mascot: { width: SIDE, height: SIDE },
  bar: { flex: 1, height: 48, marginLeft: 4, paddingLeft: 18, paddingRight: 12, justifyContent: 'center' },
  text: { ...regularFont(12), lineHeight: 17 },
})
