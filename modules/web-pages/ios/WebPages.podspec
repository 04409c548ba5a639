Pod::Spec.new do |s|
  s.name = 'WebPages'
  s.version = '1.0.0'
  s.summary = 'What web pages inside the app have stored'
  s.license = 'UNLICENSED'
  s.author = 'The app'
  s.homepage = 'https://tesmar.example'
  s.platforms = { :ios => '16.4' }
  s.source = { :git => '' }
  s.static_framework = true
  s.source_files = '**/*.swift'
  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
