import { getSignedInUser, type Navigation } from 'app/bridge'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import { CreditStepPage } from '../components/CreditStepPage'

/** The step in which applicants check who they are. */
export default function PersonalInfoV2({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const { fullName = '', phoneNumber = '' } = getSignedInUser()
  const rows = { 'Full Name': fullName, 'Phone Number': phoneNumber }
  return (
    <CreditStepPage
      navigation={navigation}
      name="PersonalInfoV2"
      title="Personal Information"
      text="Your application goes out in this name. Check that it is yours."
    >
      <Box style={[styles.card, { borderColor: colors.colorSeparateLine }]}>
        {Object.entries(rows).map(([label, value]) => (
          <Flex key={label} justifyContent="space-between" paddingVertical="spacingX6">
            <Text variant="fontT3" color="colorTextNormal" marginRight="spacingX4">
              {label}
            </Text>
            <Text variant="fontT3" fontWeight="500" color="colorTextMain" textAlign="right" flexShrink={1}>
              {value}
            </Text>
          </Flex>
        ))}
      </Box>
    </CreditStepPage>
  )
}

const styles = AdaptStyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 4, borderWidth: 1, borderRadius: 12 },
})
