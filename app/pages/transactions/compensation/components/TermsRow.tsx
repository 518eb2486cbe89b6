/*
 * Lets the user accept the terms by a tap on the box or on the text beside it, while the link
 * inside the text opens the terms. The tick belongs to the parent and is changed through
 * `onChange`; this row keeps nothing but whether its hint may still show.
 */
import { Agreement } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, IconFont, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'

interface TermsRowProps {
  checked: boolean
  onChange: (checked: boolean) => void
}

/** The terms to accept. A hint shows until the user has pressed the row. */
export function TermsRow({ checked, onChange }: TermsRowProps) {
  const { colors } = useTheme()
  // Nothing sets this back to true, so the hint stays away even when the box is unticked later.
  const [hasHint, setHasHint] = useState(true)
  // A tap on the bubble itself only dismisses it and does not tick the box.
  const hideHint = () => setHasHint(false)
  function toggle() {
    onChange(!checked)
    hideHint()
  }
  // The two pressables are nested, and the inner one takes a tap on the box, so `toggle` runs once
  // per tap. With its `hitSlop` the box of 16 reacts over about 44 (14 + 16 + 14).
  return (
    <Box style={styles.place}>
      {/* Screen readers get the box alone, so that they also reach the link. */}
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.row}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked }}
          accessibilityLabel="I have read and agreed"
          hitSlop={14}
          onPress={toggle}
        >
          <IconFont
            name={checked ? 'checkboxFilled' : 'unselected'}
            size={pxToDp(16)}
            color={checked ? colors.colorPrimary : colors.colorTextNormal}
          />
        </Pressable>
        <Text variant="fontT2" color="colorTextNormal" style={styles.text}>
          I have read and agreed on{' '}
          <Agreement
            linkDescribe="Terms and Conditions for Fast Transfer Safeguard service"
            link="/kova-safe/protocol/fast-transfer-safeguard"
            style={[styles.link, { color: colors.colorPrimary, textDecorationColor: colors.colorPrimary }]}
          />
        </Text>
      </Pressable>
      {hasHint && !checked && (
        <Pressable accessibilityRole="button" onPress={hideHint} style={styles.hint}>
          <Box backgroundColor="colorPrimary" style={styles.bubble}>
            <Text variant="fontT2" color="whiteFont">
              Tick here to agree
            </Text>
          </Box>
          <Box backgroundColor="colorPrimary" style={styles.tail} />
        </Pressable>
      )}
    </Box>
  )
}

/**
 * The hint is positioned absolutely, so showing or hiding it does not move the row. Its tail
 * points at the middle of the box: -4 + 8 + 4 = 8, half of 16. Turned by 45 degrees, the square of
 * 8 reaches almost 5 below the bubble, within the padding of 6.
 */
const styles = AdaptStyleSheet.create({
  place: { marginTop: 24 },
  row: { flexDirection: 'row' },
  text: { flex: 1, marginLeft: 8, lineHeight: 16 },
  link: { fontSize: 12 },
  /** Above the box that is to be ticked. */
  hint: { position: 'absolute', left: -4, bottom: '100%', paddingBottom: 6 },
  bubble: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 6 },
  tail: { position: 'absolute', left: 8, bottom: 3, width: 8, height: 8, transform: [{ rotate: '45deg' }] },
})
