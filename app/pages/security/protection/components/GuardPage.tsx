/*
 * Frames a settings page: the caller's fields and notes in the body, the terms and the buttons in
 * the foot. It reads the loaded settings and the agreement from `guard`, while the caller keeps
 * the edits and reports them only as `hasModified` and `canSubmit`. The header arrow and the
 * host's back share one action, so neither can skip the question about unsaved changes.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { CBNFooter, LoadFailed } from 'app/components'
import { isFastClick, usePause } from 'app/utils'
import { Box, Button, Flex, Modal, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { SecurityPage } from '../../components/SecurityPage'
import type { useGuardSettings } from '../useGuardSettings'
import { NoticeCard } from './NoticeCard'
import { type Terms, TermsRow } from './TermsRow'

type GuardPageProps = {
  navigation: Navigation
  guard: Pick<ReturnType<typeof useGuardSettings>, 'settings' | 'guardOn' | 'agreement' | 'loading'>
  title: string
  notes: string[]
  terms: Terms
  hasModified: boolean
  canSubmit?: boolean
  onSubmit: () => void
  onTurnOff: () => void
  /** The settings themselves. */
  children: ReactNode
}

/** The frame of the large-transaction and the night protection. Asks before it discards changes. */
export function GuardPage({
  navigation,
  guard,
  title,
  notes,
  terms,
  hasModified,
  canSubmit = true,
  onSubmit,
  onTurnOff,
  children,
}: GuardPageProps) {
  const pause = usePause()
  const { settings, guardOn, agreement, loading } = guard

  const leave = () => RNBridge.pop(navigation)
  const backAction = () => {
    // Until the settings are loaded there is nothing to save, so a pending or failed load lets the
    // member leave at once.
    if (!settings.data || !hasModified) return leave()
    // "Save" calls `onSubmit` without the `canSubmit` check of the button in the foot, so
    // `onSubmit` itself has to refuse entries that are not valid.
    Modal.confirm({
      title: 'Unsaved Changes',
      content: 'You have unsaved changes. Would you like to save them before exiting?',
      okText: 'Save',
      cancelText: 'Exit',
      onOk: onSubmit,
      // The page is popped 500 ms after "Exit", not at once.
      onCancel: () => void pause(500).then(leave),
    })
  }
  useBackHandler(navigation, backAction)

  // Built only from loaded settings: after a failed load the member sees the retry and no button
  // that could submit.
  const foot = settings.data && (
    <>
      <TermsRow agreement={agreement} terms={terms} />
      <CBNFooter style={{ marginVertical: px(12), marginTop: px(12) }} />
      <Flex gap="spacingX6">
        {guardOn && <Button flex={2} type="secondary" title="Turn off" onPress={() => !isFastClick() && onTurnOff()} />}
        <Button
          flex={3}
          title={guardOn ? 'Modify Settings' : 'Turn on'}
          disabled={!canSubmit}
          onPress={() => !isFastClick() && onSubmit()}
        />
      </Flex>
    </>
  )
  return (
    <SecurityPage avoidsKeyboard title={title} onBack={backAction} loading={loading} foot={foot}>
      {settings.data && (
        <Box gap="spacingX6">
          {children}
          <NoticeCard title="Notes" lines={notes}>
            <Text variant="fontT2" color="colorPrimary">
              You must verify your face to change these settings.
            </Text>
          </NoticeCard>
        </Box>
      )}
      {settings.hasFailed && <LoadFailed onRetry={settings.reload} />}
    </SecurityPage>
  )
}
