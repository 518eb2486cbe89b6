import { useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { Box, useTheme } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { ProvideBy } from '../../../components/ProvideBy'
import { CreditStepsGate } from '../../../credit/CreditSteps'
import { type CreditStepParams, useCreditRoute } from '../../../credit/route'
import { PlainPage } from '../../../creditNodes'
import { Footer } from '../../../gate'

export { NoticeDialog as KycNoticeDialog } from '../../../components/NoticeDialog'

interface KycPageProps {
  navigation: Navigation
  title: string
  loading?: boolean
  /** The `scrollRef` of `useFormScroll`. */
  scrollRef?: Ref<ScrollViewInstance>
  /** The provider's logo by default. */
  foot?: ReactNode
  /** Leaves the step by default. */
  onBack?: () => void
  children: ReactNode
}

/** The frame of the identity screens: white cards on grey. Only a step of an application has the steps bar. */
export function KycPage({ navigation, foot, onBack, children, ...page }: KycPageProps) {
  const { colors } = useTheme()
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  const { creditRouteExit } = useCreditRoute(navigation)
  const back = onBack ?? creditRouteExit
  const { applyId } = (useRoute().params ?? {}) as CreditStepParams
  useBackHandler(navigation, back)
  return (
    <PlainPage
      {...page}
      avoidsKeyboard
      ground={colors.colorBackgroundGray}
      foot={foot ?? (isAppV710OrAbove ? <ProvideBy /> : <Footer />)}
      footGround={foot ? undefined : colors.colorBackgroundGray}
      onBack={back}
    >
      {!!applyId && <CreditStepsGate />}
      <Box gap="spacingX6" paddingVertical="spacingX6">
        {children}
      </Box>
    </PlainPage>
  )
}
