/*
 * Keeps whether the member has agreed to the terms, and draws the row with the box and the link.
 * The page calls `useAgreement`, passes the result to `TermsRow`, and calls `insist` before it
 * submits: an unticked box then raises the bubble and stops the submit. Ticking the box takes the
 * bubble away.
 */
import { pageToWebView } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

export function useAgreement() {
  // Starts unticked and is not stored, so the member agrees again each time the page is mounted.
  const [agreed, setAgreed] = useState(false)
  const [bubbleShown, setBubbleShown] = useState(false)
  return {
    agreed,
    bubbleShown,
    toggle() {
      setAgreed(!agreed)
      setBubbleShown(false)
    },
    /** Returns whether the box is ticked. If not, reminds the member. */
    insist() {
      // Set in both cases: a ticked box also clears a bubble that still shows.
      setBubbleShown(!agreed)
      return agreed
    },
  }
}

export type Terms = { name: string; path: string }

type TermsRowProps = {
  agreement: ReturnType<typeof useAgreement>
  terms: Terms
  /** Called for presses on the box, and on the link. */
  onTick?: () => void
  onRead?: () => void
}

export function TermsRow({ agreement: { agreed, bubbleShown, toggle }, terms, onTick, onRead }: TermsRowProps) {
  const { colors } = useTheme()
  // `onRead` runs only for presses that really open the page, as quick repeats return before it.
  const read = () => {
    if (isFastClick()) return
    onRead?.()
    pageToWebView(terms.path, { extra_title: terms.name })
  }
  return (
    <Flex gap="spacingX3">
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={agreed}
        aria-label="I agree"
        hitSlop={14}
        onPress={() => {
          onTick?.()
          toggle()
        }}
      >
        <IconFont
          name={agreed ? 'checkboxFilled' : 'CheckboxOutline'}
          size={px(18)}
          color={agreed ? colors.colorPrimary : colors.colorTextAssist}
        />
      </Pressable>
      <Text variant="fontT2" color="colorTextNormal" flex={1}>
        I agree with the{' '}
        <Text accessibilityRole="link" color="colorPrimary" onPress={read}>
          {terms.name}
        </Text>
      </Text>
      {bubbleShown && (
        <Box accessibilityRole="alert" style={styles.bubble}>
          <Box style={styles.tip} />
          <Text variant="fontT2" color="iconWhite">
            Please tick to agree first
          </Text>
        </Box>
      )}
    </Flex>
  )
}

/**
 * Bubble and tip share the colour to look like one shape. The tip is a square turned by 45 degrees
 * and set 4 below the bubble, so only its lower corner shows.
 */
const INK = '#3A3A55'

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    left: px(-6),
    top: px(-38),
    width: px(191),
    height: px(30),
    borderRadius: px(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: INK,
    pointerEvents: 'none',
  },
  tip: {
    position: 'absolute',
    left: px(10),
    bottom: px(-4),
    width: px(10),
    height: px(10),
    backgroundColor: INK,
    transform: [{ rotate: '45deg' }],
  },
})
