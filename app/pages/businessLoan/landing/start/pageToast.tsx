import { useIsFocused } from '@react-navigation/native'
import { wait } from 'app/utils'
import { Box, Loading, Text, useIsInFront, useTheme } from 'design-kit'
import { useLayoutEffect, useState } from 'react'
import { FadingOverlay } from '../../shared/dialogs'

export interface PageToastController {
  show(text: string): void
  hide(): void
}

/** The controller of the screen in front. */
let controller: PageToastController | undefined

export function registerPageToastController(show?: PageToastController['show'], hide?: PageToastController['hide']) {
  controller = show && hide ? { show, hide } : undefined
}

async function waitForPageToastController(timeout = 500, step = 16) {
  const deadline = Date.now() + timeout
  while (!controller && Date.now() < deadline) await wait(step)
  return controller
}

/** Blocks the page with a spinner and a text. Resolves with the object that hides it. */
export async function showPageToastLoading(text: string) {
  const handle = await waitForPageToastController()
  if (!handle) throw new Error('Page toast controller is not ready')
  handle.show(text)
  return handle
}

export const hidePageToastLoading = (handle?: PageToastController | null) =>
  (handle?.hide ? handle : controller)?.hide()

/** Returns the function that ends this. It does not affect a later registration. */
function register(setText: (text?: string) => void) {
  registerPageToastController(setText, () => setText(undefined))
  const own = controller
  return () => {
    if (controller === own) registerPageToastController()
  }
}

/** Renders the page toast. Put it once on the screen, after the content. */
export function DesignToastHost() {
  const { colors } = useTheme()
  const isFocused = useIsFocused()
  const isInFront = useIsInFront() && isFocused
  const [text, setText] = useState<string>()
  if (!isFocused && text !== undefined) setText(undefined)

  useLayoutEffect(() => (isInFront ? register(setText) : undefined), [isInFront])

  if (text === undefined) return null
  return (
    <FadingOverlay onBack={() => setText(undefined)} style={{ backgroundColor: 'transparent' }}>
      <Box
        minWidth={120}
        alignItems="center"
        gap="spacingX4"
        padding="spacingX8"
        borderRadius="borderRadiusX6"
        backgroundColor="colorMask"
      >
        <Loading color={colors.iconWhite} size={24} borderSize={2} />
        {!!text && (
          <Text variant="fontT2" color="iconWhite" textAlign="center">
            {text}
          </Text>
        )}
      </Box>
    </FadingOverlay>
  )
}

export default DesignToastHost
