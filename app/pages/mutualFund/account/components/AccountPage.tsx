import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { PageFoot, type PageLoad, SavingsPage, tellRefusal } from 'app/components/savings'
import { TRY_AGAIN } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Button, px, Text } from 'design-kit'
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** In ms. The loader only shows for slower replies. */
const QUICK = 100

export function AccountPage({ load, ...page }: ComponentProps<typeof SavingsPage> & { load: PageLoad }) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), QUICK)
    return () => clearTimeout(timer)
  }, [])
  return <SavingsPage {...page} load={load} hudStatus={load.isLoading && isLate ? 5 : 0} />
}

interface ProfilePageProps {
  navigation: Navigation
  title: string
  tip: string
  /** If it fails, the form does not show, because it would overwrite what was saved. */
  load: PageLoad
  canSave?: boolean
  /** Returns false if there are errors, which the form then shows. */
  check?: () => boolean
  save: () => Promise<unknown>
  children: ReactNode
}

/** A form of the investor's profile. It closes after it has been saved. */
export function ProfilePage({ navigation, title, tip, load, canSave = true, check, save, children }: ProfilePageProps) {
  const { run, isRunning } = useOneAtATime()

  function submit() {
    Keyboard.dismiss()
    if (check && !check()) return
    run(() => withPageLoading(save)).then(
      reply => {
        if (!reply) return
        RNBridge.showShortToast('successful')
        RNBridge.pop(navigation)
      },
      error => tellRefusal(error, TRY_AGAIN),
    )
  }

  return (
    <AccountPage
      isWhite
      navigation={navigation}
      title={title}
      load={load}
      viewStyle={{ gap: px(16), paddingBottom: px(16) }}
      bottomView={
        <PageFoot>
          <Button block title="Confirm" disabled={!canSave} loading={isRunning} onPress={submit} />
        </PageFoot>
      }
    >
      <Text variant="fontT2" color="colorAssist">
        {tip}
      </Text>
      {children}
    </AccountPage>
  )
}

/** `mode` 1 edits what was saved. */
export interface ProfileProps {
  navigation: Navigation
  route: { params?: { mode?: number } }
}
