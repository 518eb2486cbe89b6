import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { Button, type ButtonProps } from 'design-kit'

/** A button in the credit colours; as wide as its column unless it has a `width`. */
export function CreditButton(props: ButtonProps) {
  const look = useVeltoCashPrimaryColor()
  const block = props.width === undefined
  if (props.type === 'secondary') {
    return <Button block={block} {...props} style={look.secondaryButtonStyle} textStyle={look.secondaryTextStyle} />
  }
  if (!props.disabled) return <Button block={block} {...props} style={look.primaryButtonStyle} />
  return (
    <Button
      block={block}
      {...props}
      style={look.disabledButtonStyle}
      textStyle={look.disabledButtonStyle && { color: '#FFFFFF' }}
    />
  )
}
