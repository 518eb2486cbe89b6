import { Button, Flex, Loading, NoticeBar, Toast, useTheme } from 'design-kit'
import { Specimen } from '../Specimen'

const toasts = {
  Top: () => Toast.top({ content: 'Your statement is on its way' }),
  Middle: () => Toast.middle({ content: 'Please enter an amount between ₦100 and ₦50,000' }),
  Bottom: () => Toast.bottom({ content: 'Copied' }),
  Success: () => Toast.success(),
  Failed: () => Toast.failed({ content: 'The card could not be verified' }),
  Loading: () => Toast.loading({ duration: Toast.LONG }),
  'Blocking, 2 s': () => {
    Toast.process()
    setTimeout(Toast.hide, 2000)
  },
}

export function Messages() {
  const { colors } = useTheme()
  return (
    <>
      <Specimen title="Toast" inRow>
        {Object.entries(toasts).map(([title, show]) => (
          <Button key={title} size="large" type="secondary" title={title} onPress={show} />
        ))}
      </Specimen>
      <Specimen title="NoticeBar: plain, a link, statuses, one that closes, running text">
        <NoticeBar text="Bills are paid within minutes" />
        <NoticeBar text="Confirm your address to lift your limits" mode="link" onPress={() => {}} />
        <NoticeBar text="Transfers to some banks are slow today" status="warning" />
        <NoticeBar text="Your account is verified" status="success" type="card" />
        <NoticeBar text="We could not charge your card" status="error" mode="close" />
        <NoticeBar animation text="Save with Lockora before the end of the month and earn up to 18% interest a year" />
      </Specimen>
      <Specimen title="Loading">
        <Flex gap="spacingX10">
          <Loading />
          <Loading size={20} borderSize={1.5} />
          <Loading size={48} borderSize={4} color={colors.colorSuccess} />
        </Flex>
      </Specimen>
    </>
  )
}
