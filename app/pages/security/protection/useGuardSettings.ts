import type { Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { dataOf, useLoad } from 'app/request'
import { Toast } from 'design-kit'
import { useState } from 'react'
import { queryNightAndBulkSettings } from '../service'
import { useAgreement } from './components/TermsRow'
import { useProtectionChange } from './useProtectionChange'

export type GuardProps = { navigation: Navigation; route: { params?: { useLoading?: boolean | string } } }

interface Guard {
  setting: 'bulkProtectionSettings' | 'nightProtectionSettings'
  scene: string
  /** The messages after turning it on and off. */
  turnedOn: string
  turnedOff: string
}

type Request = (faceToken: string) => Promise<unknown>

/** Shared by the large-transaction and the night protection. `edits` override the settings until a change is saved. */
export function useGuardSettings<Edits extends object>({ navigation, route }: GuardProps, guard: Guard) {
  const settings = useLoad(() => queryNightAndBulkSettings().then(dataOf), { keepsFresh: true })
  const hostLoaderUp = useOpeningLoader(route.params, settings.isLoading)
  const change = useProtectionChange(guard.scene, settings)
  const agreement = useAgreement()
  const [edits, setEdits] = useState<Partial<Edits>>({})
  const guardOn = settings.data?.[guard.setting]?.status === '1'

  const send = async (request: Request, onSaved: () => void) => {
    if (await change.send(request, onSaved)) setEdits({})
  }
  const announce = () =>
    guardOn
      ? Toast.success({ content: 'Modified Successful' })
      : navigation.navigate('GuardOpenResult', {
          title: 'Successful',
          content: guard.turnedOn,
          callback: () => void settings.reload(),
        })

  return {
    settings,
    guardOn,
    agreement,
    edits,
    loading: settings.isLoading && !hostLoaderUp,
    edit: (more: Partial<Edits>) => setEdits(before => ({ ...before, ...more })),
    leavesToAuthenticate: () => change.leavesToAuthenticate(settings.data?.authenJumpUrl),
    save: (request: Request) => void send(request, announce),
    turnOff: (request: Request) => void send(request, () => Toast.success({ content: guard.turnedOff })),
  }
}
