import RNBridge, { type Navigation } from 'app/bridge'
import { useSight } from 'app/bridge/sight'
import { useEffect, useRef } from 'react'
import { BackHandler } from 'react-native'
import { customConfirmModalManager, handleApplicationFailedApiError } from './dialogs'

/**
 * For a page whose first load may be refused with "Application failed". The page closes once, however the dialog is
 * closed.
 */
export function useInitPageApplicationFailedErrorHandler(navigation: Navigation) {
  const isModalUp = useRef(false)
  const screen = useSight(navigation)

  /** Returns whether the dialog shows this failure. */
  const handleInitPageLoadError = (error: unknown) =>
    handleApplicationFailedApiError(error, {
      context: 'init',
      navigation,
      onModalActive: isActive => {
        isModalUp.current = isActive
      },
    })

  /** Returns whether the dialog was open. If so, closes the page. */
  const interceptBackIfModalActive = () => {
    if (!isModalUp.current) return false
    isModalUp.current = false
    customConfirmModalManager.hide()
    RNBridge.pop(navigation)
    return true
  }

  useEffect(() => {
    const backButton = BackHandler.addEventListener(
      'hardwareBackPress',
      () => screen.isInFront() && interceptBackIfModalActive(),
    )
    const stopListening = navigation.addListener('beforeRemove', event => {
      if (!isModalUp.current) return
      event.preventDefault()
      interceptBackIfModalActive()
    })
    return () => {
      backButton.remove()
      stopListening()
    }
  }, [navigation])

  return { handleInitPageLoadError, interceptBackIfModalActive }
}
