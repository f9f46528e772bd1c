export default function LaunchPage() {
  return <div className="h-full bg-white" />;
}
