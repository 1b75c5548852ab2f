import { Component, type ReactNode } from 'react'

interface ErrorCatcherProps {
  onError: (error: unknown) => void
  children?: ReactNode
}

/**
 * A class, because React lets nothing else catch the errors of what it renders. After an error it
 * draws nothing until it is mounted anew.
 */
export class ErrorCatcher extends Component<ErrorCatcherProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
