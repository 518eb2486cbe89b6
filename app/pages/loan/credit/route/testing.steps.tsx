import type { Navigation } from 'app/bridge'
import { routes } from 'app/main/routes'
import { isFastClick, useOneAtATime } from 'app/utils'
import { Text } from 'design-kit'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { CreditStepFrame } from '../CreditStepFrame'
import { useCreditRoute } from '.'

/** For tests of the engine: two minimal steps that replace the real ones. */

interface StepProps {
  navigation: Navigation
  /** The step's own route name. */
  name: string
  title: string
  isDone?: boolean
  children: ReactNode
}

function Step({ name, ...looks }: StepProps) {
  const { pageTitle, creditRouteConfirm, creditRouteNext, creditRouteExit } = useCreditRoute(looks.navigation)
  const { run, isRunning } = useOneAtATime()

  const enter = useEffectEvent(() => void creditRouteConfirm('ENTER'))
  useEffect(() => enter(), [])

  const moveOn = () => {
    if (isFastClick()) return
    run(async () => {
      await creditRouteConfirm('NEXT')
      await creditRouteNext(name)
    }).catch(() => {})
  }

  return (
    <CreditStepFrame
      {...looks}
      barTitle={pageTitle || looks.title}
      isBusy={isRunning}
      onPress={moveOn}
      onBack={creditRouteExit}
    />
  )
}

const PersonalInfoV2 = ({ navigation }: { navigation: Navigation }) => (
  <Step navigation={navigation} name="PersonalInfoV2" title="Personal Information">
    <Text>Full Name</Text>
  </Step>
)

function BankAuth({ navigation }: { navigation: Navigation }) {
  const [isDone, setIsDone] = useState(false)
  return (
    <Step navigation={navigation} name="BankAuth" title="Bank Authorization" isDone={isDone}>
      <Text onPress={() => setIsDone(true)}>I agree</Text>
    </Step>
  )
}

routes.PersonalInfoV2 = { screen: async () => ({ default: PersonalInfoV2 }) }
routes.BankAuth = { screen: async () => ({ default: BankAuth }) }
