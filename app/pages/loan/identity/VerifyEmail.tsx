/*
 * Loads the member's information and shows the address status with its possible actions. Choosing
 * an action switches the page to the PIN step, which takes precedence over the loaded, failed and
 * loading states. Nothing here switches back, so the step stays until the page is left.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed, Page } from 'app/components'
import { queryCurMemberInfo } from 'app/pages/security/identity/memberService'
import { dataOf, useLoad } from 'app/request'
import { Box, Loading, px, useTheme } from 'design-kit'
import { useState } from 'react'
import { EmailStatus } from './components/EmailStatus'
import { PinStep } from './components/PinStep'

/** Shows the status of the member's e-mail address. Every action on it asks for the PIN first. */
export default function VerifyEmail({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const { data: memberInfo, hasFailed, reload } = useLoad(() => queryCurMemberInfo().then(dataOf))
  const [isPinAsked, setIsPinAsked] = useState(false)

  // `PinStep` gets no props: the chosen action is recorded as `type` in the route's parameters.
  const askForPin = (type: number) => {
    setIsPinAsked(true)
    navigation.setParams({ type })
  }

  return (
    <Page
      statusBar={{ barStyle: 'dark-content', backgroundColor: colors.colorBackgroundWhite }}
      title="Email Address"
      navStyle={{ backgroundColor: colors.colorBackgroundWhite }}
      contentStyle={{ padding: px(16), backgroundColor: colors.colorBackgroundGray }}
    >
      {isPinAsked ? (
        <PinStep />
      ) : memberInfo ? (
        <EmailStatus status={memberInfo.mailAuthstatus} onAction={askForPin} />
      ) : hasFailed ? (
        <LoadFailed onRetry={reload} />
      ) : (
        <Box alignItems="center" paddingTop="spacingX24">
          <Loading />
        </Box>
      )}
    </Page>
  )
}
