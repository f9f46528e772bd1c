import './ball.css';

/** The football over the text of a list that refreshes. It bounces while its parent has `data-playing="true"`. */
export const BouncingBall = () => (
  <>
    <i className="ball-shadow" />
    <i className="ball">
      <svg viewBox="-12 -12 24 24" aria-hidden="true">
        <circle r="11" fill="white" />
        <path d="M0-5V-11M4.76-1.55 10.46-3.4M2.94 4.05 6.47 8.9M-2.94 4.05-6.47 8.9M-4.76-1.55-10.46-3.4" />
        <path d="M0-5 4.76-1.55 2.94 4.05H-2.94L-4.76-1.55Z" fill="currentColor" />
      </svg>
    </i>
  </>
);
