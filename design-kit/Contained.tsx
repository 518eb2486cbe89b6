import { Component, type ReactNode } from 'react'

type Props = {
  /** Runs once, for the owner to end what could not be drawn. */
  onFailure?: () => void
  children: ReactNode
}

/** Draws what it holds until that fails once; from then on nothing. All around it stays, and the host app hears nothing. */
export class Contained extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch() {
    this.props.onFailure?.()
  }

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
