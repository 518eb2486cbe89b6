/*
 * Shows the leaderboard rules and, below them, one button that either gives or revokes the consent
 * to be displayed. Which of the two it does follows from the joined state in useJoinState, and
 * both paths end in requestJoinRakning. Joining is sent at once and closes the page on success,
 * whereas revoking first asks for confirmation.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { FormCard, SavingsPage, SectionTitle } from 'app/components/savings'
import { Box, Modal, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { ConsentFormLink, useJoinState } from './consent'

// UNCONFIRMED(legal): the wording.
const RULES = {
  'Ranking Criteria':
    'Rankings are updated daily from each trader’s total return and return rate. Only the Top 100 traders are shown. When total returns are equal, the trader with the higher return rate comes first. For each trader we show the latest fund transaction of the day or, without one, the highest-performing fund, which gives other fund investors something to follow.',
  'Privacy Issues':
    'Your actual name and phone number are never disclosed. Please see the Agreement for the detailed terms. You may opt out at any time.',
  'How to join or quit Trading Leaderboard?':
    'You can join or leave at any time with the button below. Pressing it authorizes or revokes the display of your fund and personal information.',
}

export default function RulesAndConsent({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const { state, change } = useJoinState()
  // Three values matter here: true, false, and undefined as long as no answer is known.
  const isJoined = state.data

  // The page is left only after a successful join. A failed request or a revocation keeps the
  // member here.
  async function requestJoinRakning(join: boolean) {
    if ((await change(join)) && join) RNBridge.pop(navigation)
  }
  function authorize() {
    RNBridge.logClickEvent('RulesAndConsent_Authorize_Click')
    void requestJoinRakning(true)
  }
  // The click is logged before the dialog opens, so a revocation that is then cancelled is counted
  // too.
  function revoke() {
    RNBridge.logClickEvent('RulesAndConsent_Revoke_Click')
    Modal.confirm({
      title: 'Confirm Authorization Revocation',
      content:
        'By revoking your authorization, from tomorrow your information will no longer be displayed on the Trading Leaderboard, and you will no longer be able to see your ranking. Are you sure you want to proceed?',
      // With void the handler returns undefined instead of the promise, so the dialog gets nothing
      // to wait for.
      onOk: () => void requestJoinRakning(false),
    })
  }

  // Object.entries keeps the order in which the headings are written in RULES, so moving an entry
  // moves its section. The consent card is tested against undefined, not for truth, because false
  // is a real answer that must show the authorize button. While the state is unknown there is no
  // button, so nobody can send a choice based on a guess. A failed load offers a retry under the
  // rules, which stay readable.
  return (
    <SavingsPage isWhite navigation={navigation} title="Rules and Consent" hudStatus={state.isLoading ? 5 : 0}>
      {Object.entries(RULES).map(([heading, text]) => (
        <Box key={heading} gap="spacingX2" paddingTop="spacingX6" paddingBottom="spacingX8">
          <SectionTitle>{heading}</SectionTitle>
          <Text variant="fontT3" color="colorTextNormal" lineHeight={px(21)}>
            {text}
          </Text>
        </Box>
      ))}
      {state.hasFailed && <LoadFailed onRetry={state.reload} style={{ marginTop: px(24) }} />}
      {isJoined !== undefined && (
        <FormCard backgroundColor="colorBackgroundGray" gap="spacingX6" marginBottom="spacingX8">
          <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} textAlign="center">
            {isJoined ? (
              'I consent to revoke my authorization for displaying my information on the Trading Leaderboard.'
            ) : (
              <>
                I have read, understood, and agreed to the
                <ConsentFormLink color={colors.colorTextMain} />
                {', and I consent to authorize for displaying my information on the Fund Leaderboard.'}
              </>
            )}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={isJoined ? revoke : authorize}
            style={[styles.button, { backgroundColor: colors.colorBackgroundWhite }]}
          >
            <Text variant="fontT4_M" color={isJoined ? 'colorError' : 'colorSuccess'}>
              {isJoined ? 'Revoke Authorization' : 'Authorization'}
            </Text>
          </TouchableOpacity>
        </FormCard>
      )}
    </SavingsPage>
  )
}

/**
 * The fixed height needs both centring properties to place the label in the middle of the button.
 */
const styles = StyleSheet.create({
  button: { height: px(48), borderRadius: px(12), alignItems: 'center', justifyContent: 'center' },
})
