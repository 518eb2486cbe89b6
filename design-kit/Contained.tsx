import { Component, type ReactNode } from 'react'

type Props = {
  /** Runs once, after the error: close here what could not render. */
  onFailure?: () => void
  children: ReactNode
}

/** An error boundary: after an error in its children it renders nothing. The rest of the screen and the host go on. */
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
