import { Button, Flex, Loading, Toast, useTheme } from 'design-kit'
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
