/*
 * Draws a static progress row of five steps that ends in a gift with the possible amount. It takes
 * no props, so the progress shown depends on the constants alone.
 */
import { Gift } from 'app/assets/loan/gift'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'

const STEPS = ['BVN', 'Identify Info', 'Personal Info', 'Contacts', 'OTP']
/**
 * The number of finished steps, not an index: 2 ticks positions 0 and 1, and Personal Info is the
 * first open circle.
 */
const REACHED = 2

/** A fixed picture of an application's steps. */
export function RouterList() {
  const { colors } = useTheme()
  return (
    <Flex alignItems="flex-start" marginTop="spacingX4">
      {STEPS.map((title, at) => (
        <Box key={title} flex={1} alignItems="center">
          <Box style={[styles.line, { backgroundColor: at < REACHED ? colors.colorPrimary : '#D0D0D0' }]} />
          <Box backgroundColor="colorBackgroundGray" justifyContent="center" style={styles.marker}>
            {at < REACHED ? (
              <IconFont name="checkCircleFilled" size={px(12)} color={colors.colorPrimary} />
            ) : (
              <Box backgroundColor="white" borderColor="colorPrimary" style={styles.circle} />
            )}
          </Box>
          <Text variant="fontT1" color="colorTextNormal" textAlign="center" maxFontSizeMultiplier={1.1}>
            {title}
          </Text>
        </Box>
      ))}
      <Box alignItems="center">
        <Gift size={px(20)} />
        <Text variant="fontT1" color="colorTextNormal" textAlign="center">
          {'Get limit&amount \n up to '}
          <Text fontWeight="700">₦15k</Text>
        </Text>
      </Box>
    </Flex>
  )
}

/**
 * Each line starts in the middle of its column and is one column wide, so it ends at the next
 * marker. At top 9 and 2 high, it is centred in the 20 high marker, whose background hides the
 * part behind the icon.
 */
const styles = AdaptStyleSheet.create({
  line: { position: 'absolute', top: 9, left: '50%', width: '100%', height: 2 },
  marker: { height: 20 },
  circle: { width: 10, height: 10, borderRadius: pxToDp(5), borderWidth: 1 },
})
