/*
 * Draws the two cards above the service list: the main code with its charge, and a button for the
 * password. Whether the user has a login password is read from the signed-in user and decides the
 * button's wording and its right-hand side. The press itself is the same in both cases and goes to
 * `onPress`, so the parent chooses the destination.
 */
import { getSignedInUser } from 'app/bridge'
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Box, IconFont, ONE_PIXEL, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity, View } from 'react-native'

/** The main code, and the password that the codes need. */
export function UssdServiceHeader({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme()
  // Read in the state's initialiser, so it happens once per mount and the wording stays the same
  // while the header is mounted. The `!!` turns a missing flag into false, which shows "Password
  // Setting".
  const [hasPassword] = useState(() => !!getSignedInUser().useLoginPassword)
  // `hasPassword` picks the title, the note and the end of the row, and the three have to agree:
  // an arrow goes with "Manage password", a "Set" label with "Password Setting".
  return (
    <>
      <Box backgroundColor="colorBackgroundWhite" style={[styles.card, styles.code]}>
        <Text color="colorPrimary" style={styles.number}>
          *472#
        </Text>
        <Text color="colorTextNormal" style={styles.charge}>
          Each dial (excluding the OTP ) will cost a charge of
          <Text color="colorPrimary"> ₦10.</Text>
        </Text>
      </Box>
      <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={onPress}
          style={[styles.password, { borderBottomColor: colors.colorSeparateLine }]}
        >
          <View style={styles.texts}>
            <Text color="colorTextMain" style={styles.title}>
              {hasPassword ? 'Manage password' : 'Password Setting'}
            </Text>
            <Text color="colorTextAssist" style={styles.note}>
              {hasPassword ? 'Manage password for USSD and Kovalo login' : 'Set a password before your first USSD use'}
            </Text>
          </View>
          {hasPassword ? (
            <IconFont name="ArrowRight" size={pxToDp(20)} color={colors.colorTextAssist} />
          ) : (
            <Text color="colorPrimary" style={[styles.set, { borderColor: colors.colorPrimary }]}>
              Set
            </Text>
          )}
        </TouchableOpacity>
      </Box>
    </>
  )
}

/**
 * The first card lists `code` after `card`, so its horizontal padding of 8 replaces the 16, while
 * the margin and the radius still come from `card`.
 */
const styles = AdaptStyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 16, borderRadius: pxToDp(16) },
  code: { alignItems: 'center', paddingTop: 16, paddingBottom: 20, paddingHorizontal: 8 },
  number: { fontFamily: 'KovaloNumber', fontSize: 44, lineHeight: 56 },
  charge: { ...regularFont(12), lineHeight: 18, textAlign: 'center' },
  password: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, borderBottomWidth: ONE_PIXEL },
  texts: { flex: 1, marginRight: 12 },
  title: mediumFont(15),
  note: { ...regularFont(12), marginTop: 4 },
  set: {
    ...mediumFont(12),
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: pxToDp(14),
    overflow: 'hidden',
  },
})
