import type { ComponentProps } from 'react'
import { useOptimizedRouteNode } from '../../route'
import { SubmitWithSkipButtons } from './buttons'
import { useCanSkip } from './useNodeFields'

type FootProps = ComponentProps<typeof SubmitWithSkipButtons>

/** "Confirm", and "Skip" where the node allows it. */
export function NodeFoot(props: Pick<FootProps, 'onSubmit'> & Partial<FootProps>) {
  const { handleConfirmAndNext } = useOptimizedRouteNode()
  const canSkip = useCanSkip()
  return (
    <SubmitWithSkipButtons
      submitTitle="Confirm"
      showSkip={canSkip}
      handleConfirmAndNext={handleConfirmAndNext}
      {...props}
    />
  )
}
