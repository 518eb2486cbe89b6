import RNBridge from 'app/bridge'
import { copyToClipboard } from 'app/bridge/clipboard'
import {
  ADDITIONAL_FUNC_COPY,
  ADDITIONAL_FUNC_JUMP,
  type BillDetailItem,
  COMPONENT_WORD_TOKEN,
  type DetailJumpUrl,
  type DetailPopupLeftRight,
  type DetailPrompt,
  inkOf,
  PROMPT_POPUP,
  PROMPT_POPUP_LEFT_RIGHT,
} from 'app/components'
import { isFastClick, isIOS, numberFont, pxToDp } from 'app/utils'
import { Flex, Modal, Text, type Theme } from 'design-kit'
import { ScrollView } from 'react-native'

/** Opens a host path, a deep link or a web address once, however often it is tapped. */
export function openLink(link: string | undefined) {
  if (link && !isFastClick()) RNBridge.navigateToPage(link)
}

export function handleJumpMethod(link: DetailJumpUrl | undefined) {
  const own = isIOS() ? link?.iosUrl : link?.androidUrl
  openLink(own?.trim() ? own : link?.h5Url)
}

export const handleCopyMethod = (text: string) => copyToClipboard(text)

/** The server often leaves out the value of a token. Then the token itself is what the user sees. */
const textToCopy = ({ component, value, content }: BillDetailItem) =>
  value?.content || (component === COMPONENT_WORD_TOKEN && content?.content) || ''

/** A tap on a row or a token. */
export function handleAdditionalFuncMethod(item: BillDetailItem) {
  const { func, jumpUrl } = item.additionalFunc ?? {}
  if (func === ADDITIONAL_FUNC_JUMP) handleJumpMethod(jumpUrl)
  if (func === ADDITIONAL_FUNC_COPY) handleCopyMethod(textToCopy(item))
}

/** Dialogs are rendered outside the screen's theme, so the screen passes it. */
export function handlePromptMethod(prompt: DetailPrompt | undefined, theme: Theme, isDark: boolean) {
  const { promptMethod, popup, popupLeftRight } = prompt ?? {}
  if (promptMethod === PROMPT_POPUP && popup) {
    Modal.alert({ title: popup.title?.content ?? '', content: popup.content?.content ?? '', okText: 'Confirm' })
  }
  if (promptMethod === PROMPT_POPUP_LEFT_RIGHT && popupLeftRight) PopupLeftRightDialog(popupLeftRight, theme, isDark)
}

/** Names and their values, such as the fees of a payment. */
export function PopupLeftRightDialog({ title, content }: DetailPopupLeftRight, theme: Theme, isDark: boolean) {
  const { colorTextMain } = theme.colors
  Modal.alert({
    title: title?.content ?? '',
    okText: 'Got it',
    content: (
      <ScrollView bounces={false} style={{ flexGrow: 0 }}>
        {content?.map(({ name, value }, index) => (
          <Flex key={index} marginTop="spacingX6" gap="spacingX8" justifyContent="space-between">
            <Text variant="fontT3" flexShrink={1} style={{ color: inkOf(name?.fontColor, isDark) ?? colorTextMain }}>
              {name?.content}
            </Text>
            <Text
              textAlign="right"
              style={{ ...numberFont(pxToDp(14)), color: inkOf(value?.fontColor, isDark) ?? colorTextMain }}
            >
              {value?.content}
            </Text>
          </Flex>
        ))}
      </ScrollView>
    ),
  })
}
